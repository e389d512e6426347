import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {AddressAction, type AddressFormParams, AddressType} from './entry/addressTypes';
import {AddressCompletionScreen} from './screens/AddressCompletionScreen';
import {AddressEntryScreen} from './screens/AddressEntryScreen';
import {EditAddressesScreen} from './screens/EditAddressesScreen';
import {ExistingAddressesScreen} from './screens/ExistingAddressesScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    AddressEntry: AddressFormParams;
    AddressCompletion: AddressFormParams;
    MarketplaceAddressEntry: undefined;
    UseEverywhereAddressEntry: undefined;
    EditAddresses: {addressType: AddressType};
    Addresses: {addressType: AddressType; isInCheckout?: boolean};
  }
}

/** The search for an address. The sign-up uses it too. */
export const addressEntryRoute: Route = {
  name: 'AddressEntry',
  getComponent: () => AddressEntryScreen,
  options: maybeGetHeaderWithName(translate('marketplace_address_entry')),
};

/** The form for an address. The sign-up uses it too. */
export const addressCompletionRoute: Route = {
  name: 'AddressCompletion',
  getComponent: () => AddressCompletionScreen,
  options: maybeGetHeaderWithName(translate('marketplace_address_entry')),
};

/**
 * The address routes for signed-in users. They have initial parameters, because the back end may open a route
 * by its name alone.
 */
export const addressRoutes: Route[] = [
  {
    ...addressCompletionRoute,
    name: 'UseEverywhereAddressEntry',
    initialParams: {addressType: AddressType.USE_EVERYWHERE},
    options: maybeGetHeaderWithName(translate('use_everywhere_order_card_address_entry')),
  },
  {
    ...addressCompletionRoute,
    name: 'MarketplaceAddressEntry',
    initialParams: {addressType: AddressType.MARKETPLACE},
  },
  {
    ...addressEntryRoute,
    initialParams: {addressType: AddressType.PERSONAL_DETAILS, addressAction: AddressAction.ADD},
  },
  {
    ...addressCompletionRoute,
    initialParams: {addressType: AddressType.PERSONAL_DETAILS},
  },
  {
    name: 'Addresses',
    getComponent: () => ExistingAddressesScreen,
    initialParams: {addressType: AddressType.MARKETPLACE},
    options: maybeGetHeaderWithName(translate('marketplace_address_entry')),
  },
  {
    name: 'EditAddresses',
    getComponent: () => EditAddressesScreen,
    initialParams: {addressType: AddressType.PERSONAL_DETAILS},
    options: maybeGetHeaderWithName(translate('my_addresses')),
  },
];
