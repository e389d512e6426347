import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {CatalogFilter, SectionDataSource} from '#/api/types/marketplace';
import {PillSelector} from '#/components/fields/PillSelector';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {navigate, navigateBack, type RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {ListEnd} from '../components/ListEnd';
import {ItemRowLoadingIndicator} from '../components/loadingIndicators';
import {MarketplaceBottomSheet} from '../components/MarketplaceBottomSheet';
import {MarketplaceGrid} from '../components/MarketplaceGrid';
import {MarketplaceTopNav} from '../components/MarketplaceTopNav';
import {
  getMarketplaceCatalogScreenItems,
  setMarketplaceCatalogScreenItems,
  setSelectedMarketplaceCategoryId,
} from '../homeActions';
import {usePagedList} from '../usePagedList';
import {useReportedItems} from '../useReportedItems';

const REPORTED_SOURCES: SectionDataSource[] = [
  'PRODUCTS',
  'DISCOUNTED_PRODUCTS',
  'RECOMMENDED_PRODUCTS',
  'RECENTLY_VIEWED_PRODUCTS',
  'MOST_VIEWED_PRODUCTS',
];

interface Query {
  categories?: string[];
  /** The price range and order that the user has selected. Null if they haven't selected any. */
  option: CatalogFilter | null;
}

type MarketplaceCatalogScreenProps = {route: {params: RouteParams['MarketplaceCatalogScreen']}};

/** Lists all products of a section, a category or a collection. */
export function MarketplaceCatalogScreen({route: {params}}: MarketplaceCatalogScreenProps) {
  const {title, source, filter} = params;
  const {
    catalogScreenItems: items,
    catalogScreenLoading: isLoading,
    catalogScreenError: error,
    catalogFilter,
    searchScreenCategories,
  } = useSelector(({marketplaceHome}: RootState) => marketplaceHome);
  const dispatch = useDispatch();

  // If the section has a price range, it can't be filtered by subcategory or price.
  const hasPriceRange = Boolean(filter?.minPrice || filter?.maxPrice);
  const parent = searchScreenCategories.find(({uuid}) => uuid === filter?.categories?.[0]);
  const subcategories = (!hasPriceRange && parent?.children) || [];

  const {query, start, loadMore, retry} = usePagedList<Query>({
    length: items.length,
    isLoading,
    request: ({categories, option}, page) =>
      dispatch(
        getMarketplaceCatalogScreenItems({
          source,
          filter: {
            ...filter,
            categories,
            ...(!hasPriceRange && {minPrice: option?.minPrice, maxPrice: option?.maxPrice}),
          },
          page,
          sortBy: option?.sortBy ?? undefined,
        }),
      ),
  });

  function list(newQuery: Query) {
    dispatch(setMarketplaceCatalogScreenItems([]));
    start(newQuery);
  }

  useOnOpening(() => list({categories: filter?.categories, option: null}));

  const reportedList = {
    item_list_id: params.listId,
    item_list_name: params.listName,
    item_list_source: params.listSource,
    item_list_location: 'MarketplaceCatalogScreen',
  };
  const itemsProps = useReportedItems(
    reportedList,
    items,
    {itemVisiblePercentThreshold: 80},
    REPORTED_SOURCES.includes(source),
  );

  function search() {
    dispatch(setSelectedMarketplaceCategoryId(filter?.categories?.join(',') || null));
    navigate({routeName: 'MarketplaceSearch'});
  }

  const option = query?.option ?? null;
  return (
    <SafeScreen>
      <MarketplaceTopNav navBack={navigateBack} navForward={search} title={title} />
      <View style={styles.controls}>
        {parent && subcategories.length > 0 && (
          <PillSelector
            onPillPress={(_, index) =>
              list({categories: [(subcategories[index - 1] ?? parent).uuid], option})
            }
            pillTexts={subcategories.map(({name}) => name)}
            selectedIndex={subcategories.findIndex(({uuid}) => uuid === query?.categories?.[0]) + 1}
            viewAllTextKey="search_category_all"
          />
        )}
        {!hasPriceRange && catalogFilter.length > 0 && (
          <MarketplaceBottomSheet
            filterOptions={catalogFilter}
            selectedFilterItem={option}
            setAdditionalFilter={newOption =>
              list({categories: query?.categories, option: newOption})
            }
          />
        )}
      </View>
      <MarketplaceGrid
        {...itemsProps}
        columns={2}
        ListFooterComponent={
          <ListEnd
            emptyState={{
              description: translate('no_products_description'),
              title: translate('no_products_title'),
            }}
            error={error}
            isEmpty={items.length === 0}
            isLoading={isLoading || !query}
            onRetry={retry}
          >
            <ItemRowLoadingIndicator inColumns />
            <ItemRowLoadingIndicator inColumns />
          </ListEnd>
        }
        onEndReached={loadMore}
      />
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  controls: {paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing1x},
});
