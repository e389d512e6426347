import {emitAnalyticEventAction} from '#/core/analytics';
import type {AnalyticsEvents} from '#/core/analyticsEvents';
import {storeReference} from '#/core/storeReference';
import {addProductImpressions} from './actions';
import type {MarketplaceItem} from './marketplaceItem';
import {mapMarketplaceItemToAnalyticsItem} from './utilities';

/** How the analytics know a list of products. */
type ReportedList = Omit<AnalyticsEvents['VIEW_ITEM_LIST'], 'items'>;

/** An item and its place in the list. */
interface PlacedItem {
  item: MarketplaceItem;
  index: number | null;
}

const report = (name: 'VIEW_ITEM_LIST' | 'SELECT_ITEM', list: ReportedList, items: PlacedItem[]) =>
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
