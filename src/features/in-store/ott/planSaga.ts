import type {PayloadAction} from '@reduxjs/toolkit';
import {ApiError, UnexpectedError} from '#/api/errors';
import * as api from '#/api/inStore';
import {apiSaga, getErrorMessage, reportUnlessApiError, requireResponse} from '#/api/requests';
import type {BnplLoanRequest, ScrapedOrderDetails} from '#/api/types/inStore';
import {untilFetched} from '#/core/cachedRecords';
import {
  all,
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {isCardRequired} from '#/credit/isCardRequired';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import * as actions from './actions';
import {openOttFlow, replaceOttFlow} from './ottFlow';
import {runPurchaseStep} from './purchaseSteps';
import {purchases} from './purchases';
import {getChosenPlan, getFlowTitle, getOtt} from './selectors';
import {toPurchaseDetails} from './toPurchaseDetails';

/** Shows the earlier purchase that blocks new ones at this merchant. Returns false if there is none. */
function* showBlockingPurchase(open: typeof openOttFlow): SagaGenerator<boolean> {
  const {merchantDetails} = yield* select(getOtt);
  if (!merchantDetails?.existingLoanBlock) {
    return false;
  }
  yield* emitMerchantAnalyticEvent('NAVIGATE_TO_BLOCKING_OTT_LOAN_SCREEN');
  open({
    screen: 'OTTExistingLoanBlock',
    title: translate('ott_existing_loan_block_title'),
  });
  return true;
}

function* maybeGoToOTTAmountEntry({payload: title}: PayloadAction<string | null>) {
  if (!(yield* call(showBlockingPurchase, openOttFlow))) {
    openOttFlow({screen: 'OTTAmountEntry', title: title ?? (yield* select(getFlowTitle))});
  }
}

/**
 * Fetches the plans for the purchase's amount, and throws an error if there are none. Returns false if the amount
 * changes during the request.
 */
function* fetchPlans(place?: {isInStoreTTP: boolean}): SagaGenerator<boolean> {
  const {merchantUuid, orderAmount, scrapedOrderDetails} = yield* select(getOtt);
  const {checkoutToken} = yield* requireResponse(api.createCheckout, {
    order: {
      reference: randomUuid(),
      totalAmount: {currencyCode: 'MXN', amount: orderAmount},
      purchaseDetails: toPurchaseDetails(scrapedOrderDetails),
    },
    merchantUuid,
    ...place,
  });
  yield* emitMerchantAnalyticEvent('GET_OTT_PAYMENT_OPTIONS');
  const response = yield* requireResponse(api.getOrderPaymentOptions, checkoutToken);
  if ((yield* select(getOtt)).orderAmount !== orderAmount) {
    return false;
  }
  const {isApproved, paymentOptions} = response;
  if (isApproved && !paymentOptions) {
    throw new UnexpectedError();
  }
  yield* put(actions.setCheckoutToken(checkoutToken));
  yield* put(actions.setPaymentOptions((isApproved && paymentOptions) || []));
  if (!isApproved) {
    throw new ApiError('User not approved', false, undefined, undefined, 'ott_user_not_approved');
  }
  return true;
}

function* getCheckoutToken({payload: {inStore}}: PayloadAction<actions.PurchasePlace>) {
  yield* call(runPurchaseStep, function* () {
    yield* emitMerchantAnalyticEvent('GET_CHECKOUT_TOKEN');
    if (yield* unlessLeft(() => fetchPlans({isInStoreTTP: inStore}))) {
      navigate({routeName: 'OTTPaymentSelection', params: {inStore}});
    }
  });
}

/** The timeout for prefetching plans, so that a slow request doesn't delay the user. */
const PREFETCH_TIMEOUT_MS = 15_000;

/**
 * Prefetches the plans for the total on the merchant's page. If that fails, the amount entry shows why. Stops if
 * the user has entered another amount or opened another merchant.
 */
function* getCheckoutTokenWithPresetAmount({payload: total}: PayloadAction<string>) {
  yield* put(actions.setOrderAmount(total));
  yield* emitMerchantAnalyticEvent('AMOUNT_FETCH_SUCCESS_FOR_MERCHANT');
  const work = () =>
    race([
      call(fetchPlans),
      delay(PREFETCH_TIMEOUT_MS),
      take([actions.setMerchantUuid, actions.createCheckout]),
    ]);
  yield* withLoadingFlag(actions.setIsFetchingPlans, work, error =>
    put(actions.setPlansError(getErrorMessage(error))),
  );
}

/**
 * Requests a loan, unless an earlier purchase at this merchant blocks it, or the outcome of an earlier loan is
 * still unknown.
 */
function* requestLoan(merchantUuid: string, request: BnplLoanRequest, inStore: boolean) {
  if (!(yield* call(canStartOperation, purchases, merchantUuid))) {
    return undefined;
  }
  if (!inStore) {
    // The merchant's details may have been in flight when the amount entry was opened.
    yield* untilFetched('merchant');
    if (yield* call(showBlockingPurchase, replaceOttFlow)) {
      return undefined;
    }
  }
  return yield* requireResponse(api.createBnplLoan, request);
}

/**
 * Requests a loan with the chosen plan, and opens the next step. Ignores the response if the user has left
 * the screen or chosen another plan.
 */
function* draftLoan(inStore: boolean) {
  const {checkoutToken, merchantUuid} = yield* select(getOtt);
  const deviceStateRequest = yield* select(getDeviceState);
  const plan = yield* select(getChosenPlan);
  if (!plan) {
    return;
  }
  yield* emitMerchantAnalyticEvent('CREATE_BNPL_LOAN_REQUEST');
  const request = {checkoutToken, repaymentOptionUuid: plan.uuid, deviceStateRequest};
  const response = yield* unlessLeft(() => requestLoan(merchantUuid, request, inStore));
  if (response && plan === (yield* select(getChosenPlan))) {
    const {loanInfo, orderUuid} = response;
    yield* put(actions.setLoanInfo(loanInfo));
    yield* put(actions.setOrderUuid(orderUuid));
    const routeName = isCardRequired(plan) ? 'SetOTTLoanCard' : 'OTTLoanConfirmation';
    navigate({routeName, params: {inStore}});
  }
}

function* createBnplLoan({payload: {inStore}}: PayloadAction<actions.PurchasePlace>) {
  yield* call(runPurchaseStep, () => draftLoan(inStore));
}

/**
 * Stores order details that were read from the merchant's page. If the order already has a card, also sends
 * the details to the back end.
 */
function* maybeAttachDetailsToOrder({payload: details}: PayloadAction<ScrapedOrderDetails>) {
  yield* put(actions.setScrapedOrderDetails(details));
  const orderUuid = (yield* select(getOtt)).cardPurchase?.orderUuid;
  if (!orderUuid) {
    yield* emitMerchantAnalyticEvent('GET_ORDER_DETAILS_WITHOUT_EXISTENT_ORDER');
    return;
  }
  const purchaseDetails = toPurchaseDetails(details);
  if (purchaseDetails) {
    yield* emitMerchantAnalyticEvent('ATTACH_ORDER_DETAILS_TO_EXISTING_ORDER');
    try {
      yield* apiSaga(api.updatePurchaseDetails, orderUuid, purchaseDetails);
    } catch (error) {
      reportUnlessApiError(error);
    }
  }
}

/** The steps of a purchase before the loan is signed: entering the amount and choosing a plan. */
export function* planSaga() {
  yield* all([
    takeLeading(actions.goToAmountEntryIfAllowed, maybeGoToOTTAmountEntry),
    takeLatest(actions.createCheckout, getCheckoutToken),
    takeLatest(actions.createCheckoutWithPresetamount, getCheckoutTokenWithPresetAmount),
    takeLeading(actions.createLoan, createBnplLoan),
    takeLatest(actions.maybeSendOrderDetails, maybeAttachDetailsToOrder),
  ]);
}
