import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {addProductImpressions} from './actions';
import type {MarketplaceItem} from './marketplaceItem';
import {mapMarketplaceItemToAnalyticsItem} from './utilities';

/** How the analytics know a list of products. */
interface ReportedList {
  item_list_id?: string;
  item_list_name?: string;
  item_list_source?: string;
  item_list_location: string;
  item_list_index?: number;
}

/** An item and its place in the list. */
interface PlacedItem {
  item: MarketplaceItem;
  index: number | null;
}

const report = (name: string, list: ReportedList, items: PlacedItem[]) =>
  storeReference.dispatch(
    emitAnalyticEventAction({
      name,
      params: {
        ...list,
        items: items.map(({item, index}) => mapMarketplaceItemToAnalyticsItem(item, index)),
      },
    }),
  );

export function reportSeenItems(list: ReportedList, items: PlacedItem[]) {
  report('VIEW_ITEM_LIST', list, items);
  storeReference.dispatch(addProductImpressions(items.map(({item}) => item.uuid)));
}

export function reportChosenItem(
  list: ReportedList,
  items: MarketplaceItem[],
  item: MarketplaceItem,
) {
  if (item.type === 'PRODUCT') {
    report('SELECT_ITEM', list, [{item, index: items.indexOf(item)}]);
  }
}
