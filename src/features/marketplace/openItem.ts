import type {MarketplaceFilter, SectionDataSource} from '#/api/types/marketplace';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {setSelectedProduct} from './actions';
import type {MarketplaceItem} from './marketplaceItem';

/** What the catalogue screen lists. */
export interface Catalog {
  title: string;
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  // Identifies the list in analytics.
  listId?: string;
  listName?: string;
  listSource?: string;
}

/** Opens the page of a product, or the catalogue of a category or a collection. */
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
