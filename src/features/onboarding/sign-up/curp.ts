import type {PayloadAction} from '@reduxjs/toolkit';
import {ApiError, CurpExistsError} from '#/api/errors';
import {getErrorMessage, requireResponse} from '#/api/requests';
import {getGeneratedCurpResponse, validateCurp} from '#/api/signup';
import type {CurpDetails, GeneratedCurp, ValidatedCurp} from '#/api/types/signup';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {call, put, type SagaGenerator, select, wrapInTask} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {unlessLeft} from '#/core/untilScreenLeft';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {updateCurp as updateMobileVerificationCurp} from '../phone-verification/actions';
import {requestForScreen} from '../requestForScreen';
import * as actions from './actions';
import {startAttestation} from './startAttestation';

const getCurp = ({signup}: RootState) => signup.curp;
const getIsValidCurp = ({signup}: RootState) => signup.isValidCurp;

function* storeGeneratedCurp(response: GeneratedCurp) {
  yield* put(actions.updateGeneratedCurpResponse(response));
  yield* put(actions.updateCurp(response.generatedCurp));
  yield* put(updateMobileVerificationCurp(response.generatedCurp));
}

/**
 * Generates the CURP from the user's details. If that fails, the next screen lets them type it. If they submit
 * the same details again, a complete CURP stays, because they may have corrected it.
 */
export function* fetchGenerateCurp({payload: details}: PayloadAction<CurpDetails>) {
  yield* put(clearErrorMessage());
  if (yield* select(getIsValidCurp)) {
    navigate({routeName: 'DocumentEntry'});
    return;
  }
  yield* put(actions.updateGeneratedCurpResponse(null));
  // The account recovery must not suggest the CURP of earlier details either.
  yield* put(updateMobileVerificationCurp(yield* select(getCurp)));
  yield* put(actions.updateFirstName(details.name));
  yield* put(actions.updatePaternalLastName(details.paternalLastName));
  yield* put(actions.updateMaternalLastName(details.maternalLastName));
  const request = () => requireResponse(getGeneratedCurpResponse, details);
  if ((yield* requestForScreen('DocumentEntry', request, storeGeneratedCurp)) !== 'LEFT') {
    navigate({routeName: 'DocumentEntry'});
  }
}

/**
 * Fetches the registered details of the CURP's owner. Returns undefined if the back end rejects the phone.
 */
function* fetchCurpDetails(): SagaGenerator<ValidatedCurp | undefined> {
  const curp = yield* select(getCurp);
  if (yield* call(startAttestation, curp)) {
    return yield* requireResponse(validateCurp, curp);
  }
}

/** Returns whether the user can sign up with this CURP. If not, shows an error or another screen. */
export const checkIsValidCurp = wrapInTask(function* (): SagaGenerator<boolean> {
  yield* put(startBlockingNetworkRequest());
  try {
    const response = yield* unlessLeft(fetchCurpDetails);
    if (response) {
      yield* put(actions.gotValidateCurpResponse(response));
    }
    return Boolean(response);
  } catch (error) {
    if (error instanceof CurpExistsError) {
      navigate({routeName: 'WrongCurpInterstitial'});
      return false;
    }
    const errorMessage = getErrorMessage(error);
    const event: AnalyticsEvent =
      error instanceof ApiError
        ? {name: 'CURP_CHECK_HANDLED_ERROR', params: {message: errorMessage}}
        : {name: 'CURP_CHECK_FATAL_ERROR'};
    yield* put(emitAnalyticEventAction(event));
    yield* put(setErrorMessage({screen: 'DocumentEntry', errorMessage}));
    return false;
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
});
