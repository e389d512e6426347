import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {SearchRequest} from '#/api/types/home';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {NoProducts} from '#/components/products/NoProducts';
import {ProductsListView} from '#/components/products/ProductsListView';
import {SafeScreen} from '#/components/screens/SafeScreen';
import type {RootState} from '#/core/state';
import {getSearch, resetSearchResult} from '#/features/home/search/actions';
import {SearchLoadingContainer} from '#/features/home/search/SearchLoadingContainer';
import {navigateToSearchableProductAction} from '#/features/marketplace/actions';

const ALL_BILLERS_SEARCH: SearchRequest = {
  searchString: 'BillerProduct',
  searchTypes: ['BILLER'],
  pageNumber: 1,
  queryParams: 'result_type',
  itemsPerPage: 150,
  sortBy: 'name:asc',
};

/** The screen that lists all billers whose bills and top-ups can be paid. */
export function SeeAllTopupsAndServicesScreen() {
  const {errorMessage, isLoading, openingUuid, result} = useSelector(
    ({search}: RootState) => search,
  );
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    const forget = () => {
      dispatch(resetSearchResult());
    };
    forget();
    dispatch(getSearch(ALL_BILLERS_SEARCH));
    return forget;
  }, [dispatch]);

  function renderContent() {
    if (isLoading) {
      return <SearchLoadingContainer />;
    }
    if (errorMessage) {
      return (
        <ErrorScreen
          canRetry
          errorMessage={errorMessage}
          onRetry={() => dispatch(getSearch(ALL_BILLERS_SEARCH))}
        />
      );
    }
    return result.length === 0 ? (
      <NoProducts />
    ) : (
      <ProductsListView
        onProductPress={product => dispatch(navigateToSearchableProductAction(product))}
        openingUuid={openingUuid}
        products={result}
        showSubtitle
      />
    );
  }

  return <SafeScreen>{renderContent()}</SafeScreen>;
}
