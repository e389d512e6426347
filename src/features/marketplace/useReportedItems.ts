import type {ViewabilityConfig} from 'react-native';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {AnalyticsEvents} from '#/core/analyticsEvents';
import {storeReference} from '#/core/storeReference';
import {addProductImpressions} from './actions';
import type {MarketplaceItem} from './marketplaceItem';
import {openItem} from './openItem';
import {useNewlySeen} from './useNewlySeen';
import {mapMarketplaceItemToAnalyticsItem} from './utilities';

/** Identifies a list of products in analytics. */
type ReportedList = Omit<AnalyticsEvents['VIEW_ITEM_LIST'], 'items'>;

/** An item and its index in the list. */
interface IndexedItem {
  item: MarketplaceItem;
  index: number | null;
}

const reportItems = (
  name: 'VIEW_ITEM_LIST' | 'SELECT_ITEM',
  list: ReportedList,
  items: IndexedItem[],
) =>
  storeReference.dispatch(
    emitAnalyticEventAction({
      name,
      params: {
        ...list,
        items: items.map(({item, index}) => mapMarketplaceItemToAnalyticsItem(item, index)),
      },
    }),
  );

type ViewabilitySettings = Pick<
  ViewabilityConfig,
  'itemVisiblePercentThreshold' | 'waitForInteraction'
>;

/**
 * Returns props for a list whose items open when they are pressed. Pressed products are reported to
 * analytics. If `shouldReportSeen` is true, items that come into view are reported too.
 */
export function useReportedItems(
  list: ReportedList,
  items: MarketplaceItem[],
  settings: ViewabilitySettings,
  shouldReportSeen = true,
) {
  const seenProps = useNewlySeen<MarketplaceItem>(
    seen => {
      if (shouldReportSeen) {
        reportItems('VIEW_ITEM_LIST', list, seen);
        storeReference.dispatch(addProductImpressions(seen.map(({item}) => item.uuid)));
      }
    },
    {...settings, minimumViewTime: 600},
  );

  function onItemPress(item: MarketplaceItem) {
    if (item.type === 'PRODUCT') {
      reportItems('SELECT_ITEM', list, [{item, index: items.indexOf(item)}]);
    }
    openItem(item);
  }
  return {...seenProps, items, onItemPress};
}
