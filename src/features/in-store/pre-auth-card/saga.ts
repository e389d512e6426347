import type {PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/inStore';
import {requireResponse, toApiError} from '#/api/requests';
import {all, call, put, takeLatest, takeLeading} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {checkCardTokenization, initiateAddToGoogleWallet} from '#/platform/wallet';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

function* fetchCard() {
  const details = yield* requireResponse(api.getPreAuthCardDetails);
  yield* put(actions.setPreAuthCardDetails(details));
  return details;
}

/**
 * Fetches the card for contactless payments. Errors aren't shown, because the screen works without this card.
 */
function* fetchPreAuthCardDetails() {
  try {
    yield* call(fetchCard);
  } catch (error) {
    console.warn(toApiError(error).getMessage());
  }
}

/** Starts adding the card to the phone's wallet. The wallet's own screens do the rest. */
function* fetchTokenizePreAuthCard({payload: cardUuid}: PayloadAction<string | undefined>) {
  yield* carryOut({loadingFlag: actions.setIsLoading}, function* () {
    const uuid = cardUuid ?? (yield* call(fetchCard)).key;
    const card = yield* requireResponse(api.getPushProvisioningData, uuid);
    initiateAddToGoogleWallet(card).catch(reportError);
  });
}

function* fetchIsPreAuthCardTokenized({payload: lastFourDigits}: PayloadAction<string>) {
  try {
    yield* put(actions.setPreAuthIsTokenized(yield* call(checkCardTokenization, lastFourDigits)));
  } catch (error) {
    reportError(error);
    yield* put(actions.setPreAuthIsTokenized(false));
  }
}

export function* preAuthCardSaga() {
  yield* all([
    takeLatest(actions.getPreAuthCardDetails, fetchPreAuthCardDetails),
    takeLeading(actions.tokenizePreAuthCard, fetchTokenizePreAuthCard),
    takeLatest(actions.checkIfPreAuthCardTokenized, fetchIsPreAuthCardTokenized),
  ]);
}
