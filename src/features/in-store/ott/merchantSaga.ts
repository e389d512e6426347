import type {PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/inStore';
import {fetchRecord, reportUnlessApiError, requireResponse} from '#/api/requests';
import {type FetchRequest, recordsChanged} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {
  all,
  call,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from '#/core/effects';
import {isRouteOpen} from '#/core/navigation';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import {
  createRecentlyVisitedProduct,
  goToMerchantWebview,
  openMerchant,
} from '../entry/openMerchant';
import {openBill, openProduct} from '../entry/openProduct';
import * as actions from './actions';
import {continuePurchase} from './cancellationSaga';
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
  if (product.url) {
    yield* call(openProduct, product);
  } else {
    yield* call(openBill, product, title);
  }
  // Visits to online merchants are reported twice, because `openProduct` reports them too.
  yield* call(createRecentlyVisitedProduct, product.uuid);
}

/** Fetches the open merchant's details. Returns false if the user opens another merchant meanwhile. */
function* fetchMerchantDetails(): SagaGenerator<boolean> {
  const {merchantUuid} = yield* select(getOtt);
  const {details} = yield* race({
    details: requireResponse(api.getMerchantDetails, merchantUuid),
    hasEnded: take(actions.setMerchantUuid),
  });
  if (details) {
    yield* put(actions.setMerchantDetails(details));
    if (!details.existingLoanBlock) {
      // The user may still be looking at an earlier purchase that has been paid or cancelled since.
      continuePurchase(merchantUuid);
    }
  }
  return details !== undefined;
}

const MERCHANT_ROUTES = ['MerchantIntegration', 'IntegrationWebview', 'OTTFlow'] as const;

/** Fetches the merchant's details, unless all of the merchant's screens are closed. */
function* getMerchantDetailsResponse(request: FetchRequest) {
  if (MERCHANT_ROUTES.some(isRouteOpen)) {
    if (!request.meta?.isBackground) {
      yield* emitMerchantAnalyticEvent('GET_OTT_MERCHANT_DETAILS');
    }
    yield* fetchRecord('merchant', fetchMerchantDetails, request);
  }
}

/**
 * Fetches the loans from the merchant's physical shops. Ignores the response if a card arrives first, because
 * the list may lack that card. Errors aren't shown, because the merchant's screen works without these loans.
 */
function* getInStoreLoans({payload}: ReturnType<typeof actions.fetchInStoreLoans>) {
  try {
    const {loans} = yield* race({
      loans: requireResponse(api.getInStoreLoans, payload.merchantUuid),
      isOutdated: take([actions.setMerchantUuid, actions.setVirtualCard]),
    });
    if (loans) {
      yield* put(actions.setInStoreLoans(loans));
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

/**
 * Refetches whether an earlier purchase blocks the next one. The user may have paid with their card, here or in the
 * merchant's own app, and only an unused card blocks.
 */
function* refetchBlock() {
  yield* put(recordsChanged(['merchant']));
}

/** Opens merchants, and fetches what their screens show. */
export function* merchantSaga() {
  yield* all([
    takeEvery(actions.goToMerchantView, goToMerchant),
    takeEvery(actions.goToProduct, navigateToProduct),
    takeEvery(actions.goToWebview, ({payload}) => goToMerchantWebview(payload)),
    takeEvery(actions.getMerchantDetails, getMerchantDetailsResponse),
    takeEvery([actions.leftCheckout, cameToFront], refetchBlock),
    takeLatest(actions.fetchInStoreLoans, getInStoreLoans),
  ]);
}
