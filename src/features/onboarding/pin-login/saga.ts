import {ApiError} from '#/api/errors';
import {apiSaga} from '#/api/requests';
import {loginWithPinCode} from '#/api/session';
import {call, delay, put, select, takeEvery} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, navigationRef, waitForNavigator} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/features/onboarding/actions';
import {getNotifications, updateUnderwritingStatus} from '#/features/onboarding/sign-up/actions';
import {translate} from '#/localisation/i18n';
import {loggedIn, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace} from '#/session/handover';
import {login, loginError} from './actions';

/** How long the location screen gets before the session's own work begins. */
const LOCATION_ENTRY_MS = 2000;

const getPin = ({pinLogin}: RootState) => pinLogin.pinCode.trim();
const getHasLocation = ({signup}: RootState) => Boolean(signup.longitude || signup.latitude);

function* submitLogin() {
  const pin = yield* select(getPin);
  const hasLocation = yield* select(getHasLocation);
  yield* put(startBlockingNetworkRequest());
  try {
    const answer = yield* apiSaga(loginWithPinCode, pin);
    yield* put(clearErrorMessage());
    if (answer?.authAction !== 'API') {
      throw new InvalidApplicationStateError(
        `Invalid authAction returned from login. Expected 'API' but was ${answer?.authAction}`,
      );
    }
    const signedOutNavigator = navigationRef.current;
    yield* put(updateAuthState({accessToken: answer.token, authAction: 'API'}));
    yield* put(updateUnderwritingStatus(answer.loanApplicationState));
    if (answer.loanApplicationState === 'CREDIT_CHECK_ACCEPTED_WB' && !hasLocation) {
      yield* call(waitForNavigator, signedOutNavigator);
      navigate({routeName: 'LocationEntry'});
      yield* delay(LOCATION_ENTRY_MS);
    }
    yield* put(loggedIn());
    yield* put(getNotifications());
    yield* put(authenticateMarketplace(answer.token));
  } catch (error) {
    const isApiError = error instanceof ApiError;
    if (!isApiError) {
      reportError(error);
    }
    yield* put(loginError(isApiError ? error : undefined));
    const errorMessage = isApiError ? error.getMessage() : translate('generic_error');
    yield* put(setErrorMessage({screen: 'PinLogin', errorMessage}));
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

export function* watchLogin() {
  yield* takeEvery(login, submitLogin);
}
