import type {MarketplaceFilter, SectionDataSource} from '#/api/types/marketplace';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {setSelectedProduct} from './actions';
import type {MarketplaceItem} from './marketplaceItem';

/** The products that the catalogue screen lists, with the screen's title. */
export interface Catalog {
  title: string;
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  // The next three properties identify the list in analytics.
  listId?: string;
  listName?: string;
  listSource?: string;
}

/** Opens a product's page, or the list of products in a category or a collection. */
export function openItem(item: MarketplaceItem) {
  const {uuid, type, name, price, discounts, asLowAsInstallment} = item;
  if (type === 'PRODUCT') {
    storeReference.dispatch(
      setSelectedProduct({
        uuid,
        url: item.url ?? '',
        name,
        price,
        discounts,
        installmentPrice: asLowAsInstallment?.amount,
        installmentCount: asLowAsInstallment?.installments,
      }),
    );
    navigate({routeName: 'MarketplaceProductPage'});
    return;
  }
  navigate({
    routeName: 'MarketplaceCatalogScreen',
    params: {
      title: name,
      source: 'PRODUCTS',
      filter: type === 'CATEGORY' ? {categories: [uuid]} : {collections: [uuid]},
      listId: uuid,
      listName: name,
      listSource: `marketplace_db|${type}`,
    },
  });
}
