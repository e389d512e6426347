import {useNavigation} from '@react-navigation/native';
import type {Ref} from 'react';
import {type FlatList, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {SectionDataSource} from '#/api/types/marketplace';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {SectionHeader} from '#/components/products/SectionHeader';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getMarketplaceSectionItems} from '../homeActions';
import type {MarketplaceHomeSectionModel, MarketplaceItem} from '../marketplaceItem';
import {readLocalisedText} from '../readLocalisedText';
import {useReportedItems} from '../useReportedItems';
import {
  BannerLoadingIndicator,
  IconRowLoadingIndicator,
  ItemRowLoadingIndicator,
} from './loadingIndicators';
import {MarketplaceGrid} from './MarketplaceGrid';
import {MarketplaceSlideCarousel} from './MarketplaceSlideCarousel';

/** The sources of sections that link to the catalogue, because they have more items than they show. */
const SOURCES_WITH_CATALOG: SectionDataSource[] = [
  'PRODUCTS',
  'DISCOUNTED_PRODUCTS',
  'RECOMMENDED_PRODUCTS',
  'BEST_SELLER_PRODUCTS',
  'MOST_VIEWED_PRODUCTS',
];
const REPORTED_SOURCES: SectionDataSource[] = [
  'PRODUCTS',
  'DISCOUNTED_PRODUCTS',
  'RECOMMENDED_PRODUCTS',
  'RECENTLY_VIEWED_PRODUCTS',
  'BEST_SELLER_PRODUCTS',
];

const layouts = {GRID: MarketplaceGrid, SLIDE_CAROUSEL: MarketplaceSlideCarousel};

/**
 * Whether to show a section. Hides sections without items, and sections whose layout the app doesn't support.
 */
export const isSectionShown = ({type, items}: MarketplaceHomeSectionModel): boolean =>
  type in layouts && items?.length !== 0;

type MarketplaceHomeSectionProps = {
  index: number;
  section: MarketplaceHomeSectionModel;
  ref?: Ref<FlatList<MarketplaceItem>>;
};

/** A section of the marketplace tab. Fetches its own items. */
export function MarketplaceHomeSection({index, section, ref}: MarketplaceHomeSectionProps) {
  const {id, source, filter, maxItems, items, itemsError, columns, hideItemsTitle} = section;
  const title = readLocalisedText(section.title);
  const list = {
    listId: id,
    listName: section.title?.es ?? section.title?.en,
    listSource: 'growthbook|marketplace_home_structure',
  };
  const reportedList = {
    item_list_id: list.listId,
    item_list_name: list.listName,
    item_list_source: list.listSource,
    item_list_location: 'MarketplaceHomeScreenV2',
    item_list_index: index,
  };
  const dispatch = useDispatch();
  const itemsProps = useReportedItems(
    reportedList,
    items ?? [],
    {itemVisiblePercentThreshold: 80, waitForInteraction: true},
    REPORTED_SOURCES.includes(source),
  );

  const requestItems = () =>
    dispatch(getMarketplaceSectionItems({idx: index, source, filter, limit: maxItems}));
  useOnFocus(() => items ?? requestItems());
  const navigation = useNavigation();
  // If the search is already open, this screen doesn't have the focus. Fetch the items anyway, because the
  // search needs the categories among them.
  useOnOpening(() => items || navigation.isFocused() || requestItems());

  function renderItems() {
    if (itemsError && !items) {
      return (
        <View style={styles.notice}>
          <RetryNotice message={itemsError} onRetry={requestItems} />
        </View>
      );
    }
    if (!items) {
      return <SectionPlaceholder {...section} />;
    }
    const Layout = layouts[section.type];
    return <Layout {...itemsProps} columns={columns} hideItemsTitle={hideItemsTitle} ref={ref} />;
  }

  return (
    <View style={!title && styles.untitled}>
      {!!title && (
        <SectionHeader
          link={
            SOURCES_WITH_CATALOG.includes(source)
              ? {
                  buttonText: translate('home_screen_see_all'),
                  onClick: () =>
                    navigate({
                      routeName: 'MarketplaceCatalogScreen',
                      params: {title, source, filter, ...list},
                    }),
                }
              : null
          }
          title={title}
        />
      )}
      {renderItems()}
    </View>
  );
}

function SectionPlaceholder({type, source}: MarketplaceHomeSectionModel) {
  if (type === 'GRID') {
    return <BannerLoadingIndicator />;
  }
  return source === 'CATEGORIES' ? <IconRowLoadingIndicator /> : <ItemRowLoadingIndicator />;
}

const styles = StyleSheet.create({
  untitled: {marginTop: spacing.spacing2x},
  notice: {marginHorizontal: spacing.gutter},
});
