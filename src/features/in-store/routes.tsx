import {TransitionPresets} from '@react-navigation/stack';
import type {VirtualCard} from '#/api/types/inStore';
import {
  getOTTHeader,
  maybeGetHeaderWithName,
  type Route,
  route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {OTTStackNavigatorContainer} from './flow/OTTStackNavigatorContainer';
import {integrationRoutes} from './integration/routes';
import {CardDetailsScreen} from './screens/CardDetailsScreen';
import {InStoreEducationScreen} from './screens/InStoreEducationScreen';
import {PreAuthInstructionsScreen} from './screens/PreAuthInstructionsScreen';
import {UnassignedRefundsScreen} from './screens/UnassignedRefundsScreen';
import {VirtualCardsEducationScreen} from './screens/VirtualCardsEducationScreen';

/** `inStore` is true for purchases in a physical shop. */
type PlaceParams = {inStore?: boolean} | undefined;

interface MerchantParams {
  title: string;
  inStore?: boolean;
  /** A page of the merchant's website. It opens after the website's first page has loaded. */
  deepLinkProductUrl?: string;
}

declare module '#/core/navigation' {
  interface RouteParams {
    MerchantIntegration: MerchantParams;
    IntegrationWebview: MerchantParams;
    MerchantIntegrationNoticeBlock: {title: string};

    /** The purchase flow. `screen` is the name of the step to open, which is one of the routes below. */
    OTTFlow: {title?: string; screen?: RouteName; params?: object};
    OTTCheckoutInstructions: undefined;
    OTTCheckoutInstructionsPayments: undefined;
    OTTCheckoutInstructionsSuccess: undefined;
    OTTAmountEntry: PlaceParams;
    OTTMerchantDescription: undefined;
    OTTExistingLoanBlock: undefined;
    OTTPaymentSelection: PlaceParams;
    SetOTTLoanCard: PlaceParams;
    OTTLoanConfirmation: PlaceParams;
    OTTInjectionInstructions: {title: string};
    OTTSecondLoanIntervention: undefined;

    OTTCardDetails: {
      title: string;
      inStore?: boolean;
      /** The card of an earlier purchase, shown instead of the current purchase's card. */
      overrideCard?: VirtualCard;
      amount?: string;
      /** The merchant that the card is for, if another merchant is open. */
      merchantName?: string;
    };
    PreAuthInstructions: undefined;
    VirtualCardsEducation: undefined;
    InStoreEducation: undefined;
    UnassignedRefunds: undefined;
  }
}

export const inStoreRoutes: Route[] = [
  ...integrationRoutes,
  laterStep({
    name: 'OTTFlow',
    getComponent: () => OTTStackNavigatorContainer,
    options: getOTTHeader,
  }),
  {
    name: 'OTTCardDetails',
    getComponent: () => CardDetailsScreen,
    initialParams: {title: translate('virtual_card_details_screen')},
    options: properties => ({
      ...TransitionPresets.ModalSlideFromBottomIOS,
      ...maybeGetHeaderWithName(undefined, properties),
    }),
  },
  route('PreAuthInstructions', () => PreAuthInstructionsScreen, 'in_store_education'),
  route(
    'VirtualCardsEducation',
    () => VirtualCardsEducationScreen,
    'interstitial_screen_learn_more',
  ),
  route('InStoreEducation', () => InStoreEducationScreen, 'in_store_education'),
  route('UnassignedRefunds', () => UnassignedRefundsScreen, 'pending_refunds'),
];
