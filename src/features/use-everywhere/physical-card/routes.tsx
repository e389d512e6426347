import {TransitionPresets} from '@react-navigation/stack';
import {
  getOTTStackHeaderRight,
  maybeGetHeaderWithName,
  type Route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {ConfirmCardOrderScreen} from './ConfirmCardOrderScreen';
import {NameEntryScreen} from './NameEntryScreen';
import {OrderCardPinScreen} from './OrderCardPinScreen';
import {PhysicalCardActivateScreen} from './PhysicalCardActivateScreen';
import {SuccessCardOrderedScreen} from './SuccessCardOrderedScreen';
import {UseEverywhereDeliveryDetailsScreen} from './UseEverywhereDeliveryDetailsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    UseEverywhereOrderPhysicalCard: undefined;
    UseEverywhereCardPinEntry: undefined;
    UseEverywhereConfirmCardOrdered: undefined;
    UseEverywhereSuccessCardOrdered: undefined;
    UseEverywhereDeliveryDetails: undefined;
    UseEverywherePhysicalCardActivate: undefined;
  }
}

export const physicalCardRoutes: Route[] = [
  {
    name: 'UseEverywhereOrderPhysicalCard',
    getComponent: () => NameEntryScreen,
    options: properties => ({
      ...TransitionPresets.ModalSlideFromBottomIOS,
      ...maybeGetHeaderWithName(translate('use_everywhere_order_card_name_entry')),
      headerRight: getOTTStackHeaderRight(properties.navigation),
    }),
  },
  laterStep({
    name: 'UseEverywhereCardPinEntry',
    getComponent: () => OrderCardPinScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_order_card_pin_entry')),
  }),
  {
    name: 'UseEverywhereConfirmCardOrdered',
    getComponent: () => ConfirmCardOrderScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_order_card_confirm')),
  },
  laterStep({
    name: 'UseEverywhereSuccessCardOrdered',
    getComponent: () => SuccessCardOrderedScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_order_card_success')),
  }),
  {
    name: 'UseEverywhereDeliveryDetails',
    getComponent: () => UseEverywhereDeliveryDetailsScreen,
    options: maybeGetHeaderWithName(
      translate('use_everywhere_card_physical_delivery_details_screen'),
    ),
  },
  {
    name: 'UseEverywherePhysicalCardActivate',
    getComponent: () => PhysicalCardActivateScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_card_physical_activate_screen')),
  },
];
