import type {PayloadAction} from '@reduxjs/toolkit';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {all, call, put, takeEvery, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {plainStorage} from '#/platform/plainStorage';
import {logOutRequestCompleted} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import * as actions from './actions';
import {productsSaga} from './productsSaga';
import {purchaseSaga} from './purchaseSaga';

/**
 * Requests an access token for the marketplace. Errors aren't shown, because the token is requested again
 * when it is needed.
 */
function* authenticate({payload: tavuToken}: PayloadAction<string>) {
  try {
    yield* call(MarketplaceApiClient.tavuAuth, tavuToken);
  } catch {
    console.warn('The marketplace did not answer');
  }
  yield* put(actions.setAccessToken(MarketplaceApiClient.getAccessToken()));
}

const DRAWER_KEY = 'credit_info_drawer_showed';

function* readDrawerFlag() {
  try {
    const flag = yield* call(plainStorage.getItem, DRAWER_KEY);
    yield* put(actions.setCreditInfoDrawerShowed(flag === 'true'));
  } catch (error) {
    reportError(error);
  }
}

function* storeDrawerFlag({payload: isShown}: PayloadAction<boolean>) {
  yield* call(plainStorage.setItem, DRAWER_KEY, String(isShown));
}

export function* marketplaceCheckoutSaga() {
  yield* all([
    call(purchaseSaga),
    call(productsSaga),
    takeLatest(authenticateMarketplace, authenticate),
    takeEvery(logOutRequestCompleted, MarketplaceApiClient.forgetAccessToken),
    takeLatest(actions.getCreditInfoDrawerShowed, readDrawerFlag),
    takeEvery(actions.saveCreditInfoDrawerShowed, storeDrawerFlag),
  ]);
}
