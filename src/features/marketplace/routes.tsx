import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import type {Catalog} from './openItem';
import {MarketplaceCatalogScreen} from './screens/MarketplaceCatalogScreen';
import {MarketplaceHomeScreen} from './screens/MarketplaceHomeScreen';
import {MarketplaceSearchScreen} from './screens/MarketplaceSearchScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The tab. */
    MarketplaceHomeScreenV2: undefined;
    /** `category` is the id of one to begin with. */
    MarketplaceHome: {category?: string} | undefined;
    MarketplaceSearch: undefined;
    MarketplaceCatalogScreen: Catalog;
  }
}

export const marketplaceRoutes: Route[] = [
  {
    name: 'MarketplaceHome',
    getComponent: () => MarketplaceHomeScreen,
    options: maybeGetHeaderWithName(translate('marketplace_entry')),
  },
  {
    name: 'MarketplaceSearch',
    getComponent: () => MarketplaceSearchScreen,
    options: maybeGetHeaderWithName(),
  },
  {
    name: 'MarketplaceCatalogScreen',
    getComponent: () => MarketplaceCatalogScreen,
    // A link opens it by its name alone.
    initialParams: {title: translate('marketplace_entry'), source: 'PRODUCTS'},
    options: maybeGetHeaderWithName(),
  },
];
