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

/** Reports a visit to the back end. Home then refetches its list of recent visits. */
export function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    yield* put(actions.savedRecentlyVisitedProduct());
  } catch (error) {
    // Runs in the background, so errors aren't shown.
    console.warn(toApiError(error).getMessage());
  }
}

/** Products with a price have the merchant's name in `merchantName`, all others in `title`. */
const readMerchantName = (product: Partial<Product>): string =>
  ('priceProperties' in product && product.merchantName) || product.title || '';

const getHasPaymentWarning = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.paymentWarning);

/**
 * Opens a merchant, so that the user can buy there. If the user has a payment due, opens their payments
 * instead.
 */
export function* openMerchant(
  product: Partial<Product>,
  params: {inStore?: boolean; deepLinkProductUrl?: string},
) {
  const merchantName = readMerchantName(product);
  yield* put(actions.setMerchantUuid(product.merchantUuid ?? ''));
  // Close another merchant's page, which may still be open if a link has led here.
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

/** Opens an online merchant, at `productUrl` if that page belongs to the merchant. */
export function* goToMerchantWebview(product: Product, productUrl?: string | null) {
  const isOwnPage = productUrl && isPageOfSite(product.url ?? '', productUrl);
  yield* call(openMerchant, product, isOwnPage ? {deepLinkProductUrl: productUrl} : {});
  // Run in the background, so that this saga ends as soon as the merchant is open.
  yield* spawn(createRecentlyVisitedProduct, product.uuid);
}
