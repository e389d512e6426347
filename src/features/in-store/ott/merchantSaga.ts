import type {PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/inStore';
import {getErrorMessage, reportUnlessApiError, requireAnswer} from '#/api/requests';
import {all, call, put, race, select, take, takeEvery, takeLatest} from '#/core/effects';
import {bringUpToDate} from '#/core/upToDate';
import * as directLoan from '#/features/repayment/direct-loan/actions';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import {
  createRecentlyVisitedProduct,
  goToMerchantWebview,
  openMerchant,
} from '../entry/openMerchant';
import {openProduct} from '../entry/openProduct';
import * as actions from './actions';
import {forPurchase} from './purchaseSteps';
import {getOtt} from './selectors';

function* goToMerchant({payload}: PayloadAction<actions.MerchantToOpen>) {
  yield* call(openMerchant, payload, {inStore: payload.inStore});
  if (!payload.inStore && payload.uuid) {
    yield* call(createRecentlyVisitedProduct, payload.uuid);
  }
}

function* navigateToProduct({
  payload: {navigationTitle: title, product},
}: ReturnType<typeof actions.goToProduct>) {
  yield* call(openProduct, product, {title});
  // A shop on the web reports a visit of its own: such visits count twice.
  yield* call(createRecentlyVisitedProduct, product.uuid);
}

function* fetchMerchantDetails() {
  yield* emitMerchantAnalyticEvent('GET_OTT_MERCHANT_DETAILS');
  const {merchantUuid} = yield* select(getOtt);
  yield* put(
    actions.setMerchantDetails(yield* requireAnswer(api.getMerchantDetails, merchantUuid)),
  );
}

/** The person may be in the middle of a purchase. What is shown says itself that it is old. */
function* refreshMerchantDetails() {
  try {
    yield* race([call(fetchMerchantDetails), take(actions.setMerchantUuid)]);
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

function* getMerchantDetailsResponse() {
  const isShown = Boolean((yield* select(getOtt)).merchantDetails);
  yield* bringUpToDate('merchant', () =>
    isShown ? refreshMerchantDetails() : forPurchase(fetchMerchantDetails),
  );
}

/** The busy flag is shown by the cash-loan screens, the error by those of a purchase. */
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

/** Leads to merchants, and fetches what their screens show. */
export function* merchantSaga() {
  yield* all([
    takeEvery(actions.goToMerchantView, goToMerchant),
    takeEvery(actions.goToProduct, navigateToProduct),
    takeEvery(actions.goToWebview, ({payload}) => goToMerchantWebview(payload)),
    takeLatest(actions.getMerchantDetails, getMerchantDetailsResponse),
    takeLatest(actions.fetchInStoreLoans, getInStoreLoans),
  ]);
}
