import type {PayloadAction} from '@reduxjs/toolkit';
import * as loansApi from '#/api/loans';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import * as paymentsApi from '#/api/payments';
import {
  getErrorMessage,
  handleApiError,
  reportUnlessApiError,
  requireResponse,
  storeResponse,
} from '#/api/requests';
import type {LoanSummary} from '#/api/types/loans';
import {withTimeout} from '#/api/withTimeout';
import {bringUpToDate, fetchLatest} from '#/core/cachedRecords';
import {
  all,
  call,
  fork,
  put,
  race,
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
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {cardPaymentSaga} from '#/credit/card-payment/saga';
import {debitCardSaga} from '#/credit/cards/saga';
import {followCredit} from '#/credit/refreshCredit';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import {fetchPart, loadingFlag} from './busySteps';
import {fetchPaymentHeader} from './fetchPaymentHeader';
import {readOrder} from './readOrder';

/** How long to wait for the marketplace. The user can't pay until the loans are shown. */
const LONGEST_NAMING_MS = 3000;

function* getOrderTitle(cartId: string): SagaGenerator<string | undefined> {
  const {order} = yield* requireResponse(MarketplaceApiClient.orders.retrieveByCartId, cartId);
  return order.items?.[0]?.title;
}

const getKnownName = ({repayment}: RootState, cartId: string) =>
  repayment.activeLoans?.upcomingLoans.find(({marketplaceCartId}) => marketplaceCartId === cartId)
    ?.productName;

/** The back end only knows the cart of an order, while the marketplace knows what was bought. */
function* nameOrder(loan: LoanSummary): SagaGenerator<LoanSummary> {
  const {marketplaceCartId: cartId} = loan;
  if (!cartId) {
    return loan;
  }
  const generalName = translate('marketplace_entry');
  let productName = yield* select(getKnownName, cartId);
  if (!productName || productName === generalName) {
    try {
      productName = yield* withTimeout(LONGEST_NAMING_MS, () => getOrderTitle(cartId));
    } catch {
      // The loan gets a general name instead.
    }
  }
  return {...loan, productName: productName ?? generalName};
}

function* getActiveLoans() {
  const answer = yield* requireResponse(loansApi.getActiveLoans);
  const {upcomingLoans} = answer;
  const named = yield* all(upcomingLoans.map(loan => call(nameOrder, loan)));
  yield* put(actions.setActiveLoans({...answer, upcomingLoans: named}));
}

const getPaidLoans = () => storeResponse(actions.setPaidLoans, loansApi.getPaidLoans);
const getPastPayments = () => storeResponse(actions.setPastPayments, paymentsApi.getPastPayments);
const getUpcomingPaymentsResponse = () =>
  storeResponse(actions.setUpcomingPaymentsResponse, paymentsApi.getUpcomingPayments);
const getUseEverywhereStatement = () =>
  storeResponse(actions.setUseEverywhereStatement, paymentsApi.getUseEverywhereStatement);

/** What is owed, and what was paid. Paying rests on the first of these alone. */
const parts: Record<actions.PaymentPart, () => Generator> = {
  // It brings the debit cards as well.
  debt: () => fetchLatest('debitCards', fetchPaymentHeader),
  activeLoans: getActiveLoans,
  upcomingPayments: getUpcomingPaymentsResponse,
  pastPayments: getPastPayments,
  cardStatement: getUseEverywhereStatement,
  paidLoans: getPaidLoans,
};

function* getPaymentPart(part: actions.PaymentPart): SagaGenerator<void> {
  yield* bringUpToDate(part, () => fetchPart(part, parts[part]));
}

/** Side by side: each is there as soon as it can be. */
function* getLoanPayments() {
  yield* all((Object.keys(parts) as actions.PaymentPart[]).map(getPaymentPart));
}

const SCREENS_WITH_MESSAGE = ['Repayment', 'SeeMorePayments', 'PaymentDetails', 'LoanDetails'];

/** The back end can put a button for this on screens that don't show this feature's errors. */
function isMessageHidden(): boolean {
  const screen = getCurrentScreen();
  return screen !== undefined && !SCREENS_WITH_MESSAGE.includes(screen.name);
}

/** Fetches something and opens its screen, unless the user has left the current one. */
function* openWhenFetched(routeName: 'LoanDetails' | 'PaymentDetails', fetch: () => Generator) {
  yield* put(actions.clearErrorMessage());
  yield* withLoadingFlag(
    loadingFlag,
    function* () {
      const {hasLeft} = yield* race({isFetched: call(fetch), hasLeft: call(untilScreenLeft)});
      if (!hasLeft) {
        navigate({routeName});
      }
    },
    error =>
      isMessageHidden()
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

/** Runs in the background: shows no errors, and doesn't replace another payment that is open. */
function* updateUpcomingPaymentResponse({payload: key}: PayloadAction<string>) {
  try {
    const details = yield* requireResponse(paymentsApi.getUpcomingPayment, key);
    yield* put(actions.setNextPayment({key, details}));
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

/** Runs in the background, and leaves a loan alone that was opened meanwhile. */
function* updateLoan() {
  const loanUuid = yield* select(getOpenLoan);
  if (!loanUuid) {
    return;
  }
  yield* bringUpToDate('loan', function* () {
    try {
      const details = yield* call(requestLoan, loanUuid);
      if (loanUuid === (yield* select(getOpenLoan))) {
        yield* put(actions.setLoanDetailsResponse(details));
      }
      return true;
    } catch (error) {
      reportUnlessApiError(error);
      return false;
    }
  });
}

/** The loan's details are useful without the order, so errors are reported but not shown. */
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
  yield* fetchPart('contract', function* () {
    const {url} = yield* requireResponse(loansApi.getLoanContractTmpUrl, loanUuid);
    yield* put(actions.setLoanContractTempUrl(url));
  });
}

/** A page that can't be had is asked for again the next time. */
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
  yield* fork(followCredit);
  yield* all([
    takeEvery(actions.getLoanPayments, getLoanPayments),
    takeEvery([actions.getPaymentPart, actions.loadPaymentPart], ({payload}) =>
      getPaymentPart(payload),
    ),
    takeLatestDistinct([actions.getUpcomingPayment, actions.getPastPayment], openPayment),
    takeLatest(actions.updateUpcomingPayment, updateUpcomingPaymentResponse),
    takeLatestDistinct(actions.getLoanDetails, getLoanDetailsResponse),
    takeEvery(actions.updateLoanDetails, updateLoan),
    takeLatest(actions.getMarketPlaceOrder, fetchOrder),
    takeLatest(actions.getLoanContractTempUrlAction, getLoanContractTempUrl),
  ]);
}
