import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {PillSelector} from '#/components/fields/PillSelector';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {navigateToSearchableProductAction} from '../actions';
import {ListEnd} from '../components/ListEnd';
import {ItemRowLoadingIndicator} from '../components/loadingIndicators';
import {MarketplaceProductsListView} from '../entry/MarketplaceProductsListView';
import {getProductCategories, getProducts, resetProducts} from '../productsActions';
import {usePagedList} from '../usePagedList';

const PAGE_LENGTH = 20;

type MarketplaceHomeScreenProps = {route: {params?: RouteParams['MarketplaceHome']}};

/** Lists all products of the marketplace, by category. Opened by links. */
export function MarketplaceHomeScreen({route: {params}}: MarketplaceHomeScreenProps) {
  const {
    products,
    productCategories: categories = [],
    isLoading,
    error,
  } = useSelector(({marketPlaceProducts}: RootState) => marketPlaceProducts);
  const dispatch = useDispatch();
  const {query, start, loadMore, retry} = usePagedList<{category?: string}>({
    length: products.length,
    isLoading,
    request: ({category}, pageNumber) =>
      dispatch(
        getProducts({
          searchString: ' ',
          searchTypes: ['MARKETPLACE'],
          categories: category ? [category] : [],
          collections: [],
          pageNumber,
          itemsPerPage: PAGE_LENGTH,
        }),
      ),
  });

  function list(category?: string) {
    dispatch(resetProducts());
    start({category});
  }

  const begin = useEffectEvent((category?: string) => {
    list(category);
    if (categories.length === 0) {
      dispatch(getProductCategories());
    }
  });
  const linkedCategory = params?.deepLinkParams?.category?.toString();
  useEffect(() => begin(linkedCategory), [linkedCategory]);

  return (
    <View style={styles.screen}>
      {categories.length > 0 && (
        <View style={styles.pills}>
          <PillSelector
            onPillPress={(_, index) => list(categories[index - 1]?.id)}
            pillTexts={categories.map(({name}) => name)}
            selectedIndex={categories.findIndex(({id}) => id === query?.category) + 1}
            viewAllTextKey="search_category_all"
          />
        </View>
      )}
      <MarketplaceProductsListView
        isMarketplace
        ListFooterComponent={
          <ListEnd
            emptyState={{
              description: translate('no_products_description'),
              title: translate('no_products_title'),
            }}
            error={error}
            isEmpty={products.length === 0}
            isLoading={isLoading || !query}
            onRetry={retry}
          >
            <ItemRowLoadingIndicator inColumns />
            <ItemRowLoadingIndicator inColumns />
          </ListEnd>
        }
        onEndReached={loadMore}
        onProductPress={product => dispatch(navigateToSearchableProductAction(product))}
        products={products}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  pills: {paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing1x},
});
