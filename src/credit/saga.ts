import type {PayloadAction} from '@reduxjs/toolkit';
import * as loansApi from '#/api/loans';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import * as paymentsApi from '#/api/payments';
import {
  fetchRecord,
  getErrorMessage,
  handleApiError,
  readFailure,
  reportUnlessApiError,
  requireResponse,
  storeResponse,
} from '#/api/requests';
import type {LoanSummary} from '#/api/types/loans';
import {withTimeout} from '#/api/withTimeout';
import {fetchLatest} from '#/core/cachedRecords';
import {
  all,
  call,
  fork,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isRouteOpen, navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {cardPaymentSaga} from '#/credit/card-payment/saga';
import {debitCardSaga} from '#/credit/cards/saga';
import {watchCredit} from '#/credit/refreshCredit';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import {fetchPaymentHeader} from './fetchPaymentHeader';
import {loadingFlag} from './loadingFlag';
import {readOrder} from './readOrder';

/** How long to wait for a product's name. Short, because the user can't pay until the loans are shown. */
const PRODUCT_NAME_TIMEOUT_MS = 3000;

function* getOrderTitle(cartId: string): SagaGenerator<string | undefined> {
  const {order} = yield* requireResponse(MarketplaceApiClient.orders.retrieveByCartId, cartId);
  return order.items?.[0]?.title;
}

const getCachedProductName = ({repayment}: RootState, cartId: string) =>
  repayment.activeLoans?.upcomingLoans.find(({marketplaceCartId}) => marketplaceCartId === cartId)
    ?.productName;

/**
 * Adds the product's name to a loan for a marketplace order. It comes from the marketplace, because the loan
 * only contains the cart's id.
 */
function* addProductName(loan: LoanSummary): SagaGenerator<LoanSummary> {
  const {marketplaceCartId: cartId} = loan;
  if (!cartId) {
    return loan;
  }
  const genericName = translate('marketplace_entry');
  let productName = yield* select(getCachedProductName, cartId);
  if (!productName || productName === genericName) {
    try {
      productName = yield* withTimeout(PRODUCT_NAME_TIMEOUT_MS, () => getOrderTitle(cartId));
    } catch {
      // If the marketplace doesn't respond, the loan gets a generic name.
    }
  }
  return {...loan, productName: productName ?? genericName};
}

function* getActiveLoans() {
  const response = yield* requireResponse(loansApi.getActiveLoans);
  const {upcomingLoans} = response;
  const loans = yield* all(upcomingLoans.map(loan => call(addProductName, loan)));
  yield* put(actions.setActiveLoans({...response, upcomingLoans: loans}));
}

const getPaidLoans = () => storeResponse(actions.setPaidLoans, loansApi.getPaidLoans);
const getPastPayments = () => storeResponse(actions.setPastPayments, paymentsApi.getPastPayments);
const getUpcomingPaymentsResponse = () =>
  storeResponse(actions.setUpcomingPaymentsResponse, paymentsApi.getUpcomingPayments);
const getUseEverywhereStatement = () =>
  storeResponse(actions.setUseEverywhereStatement, paymentsApi.getUseEverywhereStatement);

/**
 * How to fetch each record of the payments tab. The user can pay as soon as `debt` is loaded, even if other
 * records can't be fetched.
 */
const fetchByPart: Record<actions.PaymentPart, () => SagaGenerator<void>> = {
  // The response includes the debit cards, so cancel a separate fetch of them.
  debt: () => fetchLatest('debitCards', fetchPaymentHeader),
  activeLoans: getActiveLoans,
  upcomingPayments: getUpcomingPaymentsResponse,
  pastPayments: getPastPayments,
  cardStatement: getUseEverywhereStatement,
  paidLoans: getPaidLoans,
};

const getPaymentPart = (request: ReturnType<typeof actions.getPaymentPart>) =>
  fetchRecord(request.payload, fetchByPart[request.payload], request);

/**
 * Fetches the records of the payments tab in parallel, so that each is shown as soon as its response arrives.
 */
function* getLoanPayments() {
  const parts = Object.keys(fetchByPart) as actions.PaymentPart[];
  yield* all(parts.map(part => getPaymentPart(actions.getPaymentPart(part))));
}

const SCREENS_WITH_ERROR = ['Repayment', 'SeeMorePayments', 'PaymentDetails', 'LoanDetails'];

/**
 * True on screens that don't show this slice's errors. The back end can place buttons for loans and payments
 * on any screen.
 */
function isErrorHidden(): boolean {
  const screen = getCurrentScreen();
  return screen !== undefined && !SCREENS_WITH_ERROR.includes(screen.name);
}

/** Fetches a loan or a payment, and opens its screen unless the user has left the current one. */
function* openWhenFetched(routeName: 'LoanDetails' | 'PaymentDetails', fetch: () => Generator) {
  const open = function* () {
    yield* call(fetch);
    navigate({routeName});
  };
  yield* put(actions.clearErrorMessage());
  yield* withLoadingFlag(
    loadingFlag,
    () => unlessLeft(open),
    error =>
      isErrorHidden()
        ? handleApiError(error)
        : put(actions.setErrorMessage(getErrorMessage(error))),
  );
}

function* openPayment(action: PayloadAction<string>) {
  const {payload: key} = action;
  yield* openWhenFetched('PaymentDetails', function* () {
    const isPast = actions.getPastPayment.match(action);
    const operation = isPast ? paymentsApi.getPastPayment : paymentsApi.getUpcomingPayment;
    const details = yield* requireResponse(operation, key);
    yield* put(
      isPast
        ? actions.setPastPaymentResponse(details)
        : actions.setUpcomingPaymentResponse(details),
    );
    yield* put(actions.setOpenPayment(isPast ? null : key));
  });
}

/**
 * Refetches an upcoming payment in the background. Shows no errors, and doesn't replace another payment that
 * is open.
 */
function* updateUpcomingPaymentResponse({payload: key}: PayloadAction<string>) {
  try {
    const details = yield* requireResponse(paymentsApi.getUpcomingPayment, key);
    const {openPaymentKey, pastPaymentDetails} = yield* select(getRepayment);
    const isNoneOpen = !pastPaymentDetails && !isRouteOpen('PaymentDetails');
    if (isNoneOpen || key === openPaymentKey) {
      yield* put(actions.setUpcomingPaymentResponse(details));
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

const requestLoan = (loanUuid: string) => requireResponse(loansApi.getLoanDetails, loanUuid);

function* fetchLoan(loanUuid: string) {
  yield* put(actions.setLoanDetailsResponse(yield* call(requestLoan, loanUuid)));
  yield* put(actions.setSelectedLoanUuid(loanUuid));
}

export function* getLoanDetailsResponse({payload: loanUuid}: PayloadAction<string>) {
  yield* openWhenFetched('LoanDetails', () => fetchLatest('loan', () => fetchLoan(loanUuid)));
}

const getOpenLoan = ({repayment}: RootState) => repayment.selectedLoanUuid;

/**
 * Refetches the loan that was opened last, in the background. If the user opens another loan in the meantime,
 * the response is ignored.
 */
function* updateLoan(request: ReturnType<typeof actions.updateLoanDetails>) {
  const loanUuid = yield* select(getOpenLoan);
  if (!loanUuid) {
    return;
  }
  const fetch = function* () {
    const details = yield* call(requestLoan, loanUuid);
    if (loanUuid === (yield* select(getOpenLoan))) {
      yield* put(actions.setLoanDetailsResponse(details));
    }
  };
  yield* fetchRecord('loan', fetch, request);
}

/**
 * Fetches the marketplace order that a loan has paid for. Errors are reported but not shown, because the
 * loan's details are useful without the order.
 */
function* fetchOrder({payload: cartId}: PayloadAction<string>) {
  yield* put(actions.setMarketplaceLoanDetails(null));
  yield* withLoadingFlag(
    actions.setIsFetchingOrder,
    function* () {
      const {order} = yield* requireResponse(MarketplaceApiClient.orders.retrieveByCartId, cartId, {
        expand: 'children.store,children.fulfillments.tracking_links',
      });
      yield* put(actions.setMarketplaceLoanDetails(readOrder(order)));
    },
    reportError,
  );
}

function* getLoanContractTempUrl({payload: loanUuid}: PayloadAction<string>) {
  try {
    const {url} = yield* requireResponse(loansApi.getLoanContractTmpUrl, loanUuid);
    yield* put(actions.setLoanContractTempUrl(url));
  } catch (error) {
    yield* put(actions.setContractFailure(readFailure(error)));
  }
}

/**
 * Fetches the next page of transactions. Doesn't show an error, because the next call requests the same page
 * again.
 */
function* getTransactionPage() {
  const {hasNext, nextCursor} = (yield* select(getRepayment)).transactionHistory;
  if (!hasNext) {
    return;
  }
  try {
    const page = yield* requireResponse(paymentsApi.getTransactionPage, nextCursor);
    yield* put(actions.gotTransactionPage(page));
  } catch (error) {
    reportUnlessApiError(error);
  }
}

export function* watchGetNextTransactionPage() {
  yield* takeLeading(actions.getNextTransactionPage, getTransactionPage);
}

export function* repaymentSaga() {
  yield* fork(cardPaymentSaga);
  yield* fork(debitCardSaga);
  yield* fork(watchCredit);
  yield* all([
    takeEvery(actions.getLoanPayments, getLoanPayments),
    takeEvery(actions.getPaymentPart, getPaymentPart),
    takeLatestDistinct([actions.getUpcomingPayment, actions.getPastPayment], openPayment),
    takeLatest(actions.updateUpcomingPayment, updateUpcomingPaymentResponse),
    takeLatestDistinct(actions.getLoanDetails, getLoanDetailsResponse),
    takeEvery(actions.updateLoanDetails, updateLoan),
    takeLatest(actions.getMarketPlaceOrder, fetchOrder),
    takeLatest(actions.getLoanContractTempUrlAction, getLoanContractTempUrl),
  ]);
}
