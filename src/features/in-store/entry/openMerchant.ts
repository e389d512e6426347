import {saveRecentlyVisitedProduct} from '#/api/home';
import {apiSaga, toApiError} from '#/api/requests';
import type {Product} from '#/api/types/home';
import {call, put, select} from '#/core/effects';
import {navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import * as actions from '../ott/actions';
import {isPageOfMerchant} from '../ott/isPageOfMerchant';
import {closeRoute} from '../ott/ottFlow';
import {emitMerchantAnalyticEvent} from './emitMerchantAnalyticEvent';

/** Tells the back end of a visit, and the home screen, which lists the latest ones. */
export function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    yield* put(actions.savedRecentlyVisitedProduct());
  } catch (error) {
    // Nobody has asked for this, so nobody is told.
    console.warn(toApiError(error).getMessage());
  }
}

/** A record with a price names its merchant apart from what is sold. */
const nameOf = (product: Partial<Product>): string =>
  ('priceProperties' in product && product.merchantName) || product.title || '';

const getHasPaymentWarning = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.paymentWarning);

/** Makes the merchant the one of a new purchase. Who has a payment due is led to it instead. */
export function* openMerchant(
  product: Partial<Product>,
  params: {inStore?: boolean; deepLinkProductUrl?: string},
) {
  const merchantName = nameOf(product);
  yield* put(actions.setMerchantUuid(product.merchantUuid ?? ''));
  // A link can lead here from the page of another shop.
  closeRoute('IntegrationWebview');
  yield* put(
    actions.updateMerchantDetails({
      merchantName,
      url: product.url ?? '',
      isOTT: product.ott ?? false,
      icon: product.icon,
      mobileInjectionParameters: product.mobileInjectionParameters,
    }),
  );
  yield* emitMerchantAnalyticEvent('MERCHANT_SELECTED', merchantName);
  if (yield* select(getHasPaymentWarning)) {
    navigateByName('Repayment');
  } else {
    navigate({routeName: 'MerchantIntegration', params: {title: merchantName, ...params}});
  }
}

/** Opens a merchant of the web. `productUrl` is the page to begin with, if it is one of the merchant. */
export function* goToMerchantWebview(product: Product, productUrl?: string | null) {
  const isOwnPage = productUrl && isPageOfMerchant(product.url ?? '', productUrl);
  yield* call(openMerchant, product, isOwnPage ? {deepLinkProductUrl: productUrl} : {});
  yield* call(createRecentlyVisitedProduct, product.uuid);
}
