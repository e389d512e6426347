import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {CardPinEntryScreen} from './CardPinEntryScreen';
import {UseEverywhereCardDetailsScreen} from './UseEverywhereCardDetailsScreen';
import {UseEverywherePinEntryScreen} from './UseEverywherePinEntryScreen';
import {UseEverywhereSeePinScreen} from './UseEverywhereSeePinScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    /** Without parameters, shows the physical card, or the virtual one if there is no physical card. */
    UseEverywhereCardDetails: {isVirtualCard: boolean} | undefined;
    UseEverywherePinEntry: undefined;
    UseEverywhereSeePin: undefined;
    UseEverywherePinUpdate: undefined;
  }
}

export const cardSettingsRoutes: Route[] = [
  {
    name: 'UseEverywhereCardDetails',
    getComponent: () => UseEverywhereCardDetailsScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_card_details_header')),
  },
  {
    name: 'UseEverywherePinEntry',
    getComponent: () => UseEverywherePinEntryScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_sign_contract')),
  },
  {
    name: 'UseEverywhereSeePin',
    getComponent: () => UseEverywhereSeePinScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_card_physical_see_pin')),
  },
  {
    name: 'UseEverywherePinUpdate',
    getComponent: () => CardPinEntryScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_card_physical_update_pin')),
  },
];
