import type {AddressMX} from '#/api/types/address';
import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import type {Catalog} from './openItem';
import {MarketPlaceFinancing} from './screens/MarketPlaceFinancing';
import {MarketplaceCatalogScreen} from './screens/MarketplaceCatalogScreen';
import {MarketplaceHomeScreen} from './screens/MarketplaceHomeScreen';
import {MarketplaceSearchScreen} from './screens/MarketplaceSearchScreen';
import {MarketplaceSuccessScreen} from './screens/MarketplaceSuccessScreen';
import {ProductPage} from './screens/ProductPage';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The marketplace tab. */
    MarketplaceHomeScreenV2: undefined;
    /** Lists all products, or those in the category whose id a link contains. */
    MarketplaceHome: {deepLinkParams?: {category?: string | number}} | undefined;
    MarketplaceSearch: undefined;
    MarketplaceCatalogScreen: Catalog;
    /** Shows the selected product, or the one whose `handle` a link contains. */
    MarketplaceProductPage: {deepLinkParams?: {handle?: string}} | undefined;
    MarketplaceCheckout: undefined;
    /** `orderDisplayId` is the order's number. Undefined if the response that contained it was lost. */
    MarketplaceSuccess: {
      orderDisplayId?: number;
      shippingAddress?: AddressMX | null;
    };
  }
}

export const marketplaceRoutes: Route[] = [
  route('MarketplaceHome', () => MarketplaceHomeScreen, 'marketplace_entry'),
  route('MarketplaceSearch', () => MarketplaceSearchScreen),
  {
    name: 'MarketplaceCatalogScreen',
    getComponent: () => MarketplaceCatalogScreen,
    // Links open this screen without parameters, so it needs default ones.
    initialParams: {title: translate('marketplace_entry'), source: 'PRODUCTS'},
    options: maybeGetHeaderWithName(),
  },
  route('MarketplaceProductPage', () => ProductPage, 'marketplace_entry'),
  laterStep(route('MarketplaceCheckout', () => MarketPlaceFinancing, 'marketplace_checkout')),
  laterStep(route('MarketplaceSuccess', () => MarketplaceSuccessScreen)),
];
