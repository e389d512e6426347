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

/** Reports a visit to the back end, and tells the home screen, which lists the latest ones. */
export function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    yield* put(actions.savedRecentlyVisitedProduct());
  } catch (error) {
    // Runs in the background, so errors aren't shown.
    console.warn(toApiError(error).getMessage());
  }
}

/** Records with a price have the merchant's name in a member of its own. */
const nameOf = (product: Partial<Product>): string =>
  ('priceProperties' in product && product.merchantName) || product.title || '';

const getHasPaymentWarning = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.paymentWarning);

/** Starts a purchase at the merchant. If the user has a payment due, opens that instead. */
export function* openMerchant(
  product: Partial<Product>,
  params: {inStore?: boolean; deepLinkProductUrl?: string},
) {
  const merchantName = nameOf(product);
  yield* put(actions.setMerchantUuid(product.merchantUuid ?? ''));
  // A link can also open a merchant from another shop's page.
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
  // Detached, so that opening the merchant is done once its screen is there.
  yield* spawn(createRecentlyVisitedProduct, product.uuid);
}
