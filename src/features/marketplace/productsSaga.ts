import {getMarketPlaceProducts} from '#/api/marketplace';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {getErrorMessage, requireResponse} from '#/api/requests';
import {all, put, takeLatest} from '#/core/effects';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import * as actions from './productsActions';

function* fetchProducts({payload: request}: ReturnType<typeof actions.getProducts>) {
  yield* withLoadingFlag(
    actions.setIsMarketplaceHomescreenLoading,
    function* () {
      const response = yield* requireResponse(getMarketPlaceProducts, request);
      yield* put(
        request.pageNumber > 0 ? actions.appendProducts(response) : actions.setProducts(response),
      );
    },
    error => put(actions.setProductsError(getErrorMessage(error))),
  );
}

/** Fetches the marketplace's categories. Errors aren't shown, because the screen works without categories. */
function* fetchProductCategories() {
  try {
    const response = yield* requireResponse(MarketplaceApiClient.productCategories.list);
    yield* put(actions.setProductCategories(response.product_categories));
  } catch (error) {
    console.warn('fetchProductCategories error:', getErrorMessage(error));
  }
}

export function* productsSaga() {
  yield* all([
    takeLatest(actions.getProducts, fetchProducts),
    takeLatest(actions.getProductCategories, fetchProductCategories),
  ]);
}
