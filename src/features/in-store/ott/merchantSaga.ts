import type {PayloadAction} from '@reduxjs/toolkit';
import {saveRecentlyVisitedProduct} from '#/api/home';
import * as api from '#/api/inStore';
import {
  apiSaga,
  executeWhileMarked,
  getErrorMessage,
  requireAnswer,
  toApiError,
} from '#/api/requests';
import type {Product} from '#/api/types/home';
import {
  all,
  call,
  put,
  race,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  navigate,
  navigateBack,
  navigateByName,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {refreshCredit} from '#/credit/refreshCredit';
import {updateSelectedProduct} from '#/features/bill-pay/actions';
import {getIndividualSection} from '#/features/home/actions';
import {setSelectedProduct} from '#/features/marketplace/actions';
import * as directLoan from '#/features/repayment/direct-loan/actions';
import * as actions from './actions';
import {isPageOfMerchant} from './isPageOfMerchant';
import {closeRoute} from './ottFlow';
import {emitMerchantAnalyticEvent, forPurchase} from './purchaseSteps';
import {getOtt} from './selectors';

const getRecentlyVisitedSection = ({billPayment}: RootState) =>
  billPayment.appSections.find(({section}) => section.sectionType === 'RECENTLY_VISITED');

/** Tells the back end of a visit, and fetches the section that lists the latest ones. */
function* createRecentlyVisitedProduct(productUuid: string) {
  try {
    yield* apiSaga(saveRecentlyVisitedProduct, productUuid);
    const section = yield* select(getRecentlyVisitedSection);
    if (section) {
      yield* put(getIndividualSection(section.number));
    }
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
function* openMerchant(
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
  yield* call(emitMerchantAnalyticEvent, 'MERCHANT_SELECTED', merchantName);
  if (yield* select(getHasPaymentWarning)) {
    navigateByName('Repayment');
  } else {
    navigate({routeName: 'MerchantIntegration', params: {title: merchantName, ...params}});
  }
}

function* goToMerchant({payload}: PayloadAction<actions.MerchantToOpen>) {
  yield* call(openMerchant, payload, {inStore: payload.inStore});
  if (!payload.inStore && payload.uuid) {
    yield* call(createRecentlyVisitedProduct, payload.uuid);
  }
}

/** Opens a merchant of the web. `productUrl` is the page to begin with, if it is one of the merchant. */
export function* goToMerchantWebview(product: Product, productUrl?: string | null) {
  const isOwnPage = productUrl && isPageOfMerchant(product.url ?? '', productUrl);
  yield* call(openMerchant, product, isOwnPage ? {deepLinkProductUrl: productUrl} : {});
  yield* call(createRecentlyVisitedProduct, product.uuid);
}

function* navigateToProduct({
  payload: {navigationTitle, product},
}: ReturnType<typeof actions.goToProduct>) {
  const {isMarketplace, priceProperties, title, url, uuid} = product;
  if (url && !isMarketplace) {
    yield* call(goToMerchantWebview, product);
    return;
  }
  if (url) {
    const {discounts, price} = priceProperties ?? {};
    yield* put(setSelectedProduct({uuid, url, name: title, price, discounts}));
    navigateByName('MarketplaceProductPage');
  } else {
    yield* put(updateSelectedProduct(product));
    navigateByName('BillPayment', {title: navigationTitle ?? title});
  }
  yield* call(createRecentlyVisitedProduct, uuid);
}

function* getMerchantDetailsResponse() {
  yield* call(forPurchase, function* () {
    yield* call(emitMerchantAnalyticEvent, 'GET_OTT_MERCHANT_DETAILS');
    const {merchantUuid} = yield* select(getOtt);
    yield* put(
      actions.setMerchantDetails(yield* requireAnswer(api.getMerchantDetails, merchantUuid)),
    );
  });
}

/** The screens of a cash loan show the mark, those of a purchase the failure. */
function* getInStoreLoans({payload}: ReturnType<typeof actions.fetchInStoreLoans>) {
  yield* put(directLoan.startBlockingNetworkRequest());
  yield* put(directLoan.clearErrorMessage());
  try {
    const {loans} = yield* race({
      loans: requireAnswer(api.getInStoreLoans, payload.merchantUuid),
      hasEnded: take(actions.setMerchantUuid),
    });
    if (loans) {
      yield* put(actions.setInStoreLoans(loans));
    }
  } catch (error) {
    yield* put(actions.setErrorMessage(getErrorMessage(error)));
  } finally {
    yield* put(directLoan.finishBlockingNetworkRequest());
  }
}

function* assignLoanToVirtualCardRefund({
  payload: {loanUuid, refundUuid},
}: ReturnType<typeof actions.assignVirtualCardRefundToLoan>) {
  const screen = getCurrentScreen();
  const assign = function* () {
    yield* apiSaga(api.assignRefundToLoan, refundUuid, loanUuid);
    yield* call(refreshCredit);
    if (isInFront(screen)) {
      navigateBack();
    }
  };
  yield* executeWhileMarked(actions.setNetworkRequestStatus, assign);
}

/** Leads to merchants, and fetches what their screens show. */
export function* merchantSaga() {
  yield* all([
    takeEvery(actions.goToMerchantView, goToMerchant),
    takeEvery(actions.goToProduct, navigateToProduct),
    takeEvery(actions.goToWebview, ({payload}) => goToMerchantWebview(payload)),
    takeLatest(actions.getMerchantDetails, getMerchantDetailsResponse),
    takeLatest(actions.fetchInStoreLoans, getInStoreLoans),
    takeLeading(actions.assignVirtualCardRefundToLoan, assignLoanToVirtualCardRefund),
  ]);
}
