import {saveRecentlyVisitedProduct} from '#/api/home';
import {apiSaga, toApiError} from '#/api/requests';
import type {Product} from '#/api/types/home';
import {call, put, select, spawn} from '#/core/effects';
import {navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {isPageOfSite} from '#/platform/isPageOfSite';
import * as actions from '../ott/actions';
import {closeRoute} from '../ott/ottFlow';
import {emitMerchantAnalyticEvent} from './emitMerchantAnalyticEvent';

/** Saves the user's visit to a product or merchant in the back end, so that the home screen lists it. */
export function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    yield* put(actions.savedRecentlyVisitedProduct());
  } catch (error) {
    // Don't show this error, because the visit is saved in the background.
    console.warn(toApiError(error).getMessage());
  }
}

/** Products with a price have the merchant's name in `merchantName`, all others in `title`. */
const readMerchantName = (product: Partial<Product>): string =>
  ('priceProperties' in product && product.merchantName) || product.title || '';

const getHasPaymentWarning = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.paymentWarning);

/** Opens a merchant's screen. If the user has a payment due, opens the list of their payments instead. */
export function* openMerchant(
  product: Partial<Product>,
  params: {inStore?: boolean; deepLinkProductUrl?: string},
) {
  const merchantName = readMerchantName(product);
  yield* put(actions.setMerchantUuid(product.merchantUuid ?? ''));
  // A link can open a merchant while another merchant's page is open, so close that page.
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

/** Opens an online merchant. `productUrl` is ignored unless it is on the merchant's own website. */
export function* goToMerchantWebview(product: Product, productUrl?: string | null) {
  const isOwnPage = productUrl && isPageOfSite(product.url ?? '', productUrl);
  yield* call(openMerchant, product, isOwnPage ? {deepLinkProductUrl: productUrl} : {});
  // Save the visit in the background, so that this saga ends as soon as the merchant is open.
  yield* spawn(createRecentlyVisitedProduct, product.uuid);
}
