import {UnauthenticatedError} from '#/api/errors';
import {handleApiError, requireAnswer, toApiError} from '#/api/requests';
import {loginWithPinCode} from '#/api/session';
import {call, delay, put, race, select, takeLatest} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, navigationRef, waitForNavigator} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {loggedIn, updateAuthState} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import {authenticateMarketplace} from '#/session/handover';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {getNotifications, updateUnderwritingStatus} from '../sign-up/actions';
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
    const {answer} = yield* race({
      answer: requireAnswer(loginWithPinCode, pin),
      hasLeft: call(screenIsLeft),
    });
    // Users who have gone back don't want to sign in to this account.
    if (!answer) {
      return;
    }
    yield* put(clearErrorMessage());
    if (answer.authAction !== 'API' || !answer.token) {
      throw new InvalidApplicationStateError(
        `Invalid authAction returned from login. Expected 'API' but was ${answer.authAction}`,
      );
    }
    const signedOutNavigator = navigationRef.current;
    yield* put(updateAuthState({accessToken: answer.token, authAction: 'API'}));
    yield* put(updateUnderwritingStatus(answer.loanApplicationState));
    yield* call(duringSession, function* () {
      if (answer.loanApplicationState === 'CREDIT_CHECK_ACCEPTED_WB' && !hasLocation) {
        yield* call(waitForNavigator, signedOutNavigator);
        navigate({routeName: 'LocationEntry'});
        yield* delay(LOCATION_ENTRY_MS);
      }
      yield* put(loggedIn());
      yield* put(getNotifications());
      yield* put(authenticateMarketplace(answer.token));
    });
  } catch (error) {
    const failure = toApiError(error);
    yield* put(loginError(failure));
    if (failure instanceof UnauthenticatedError && !failure.getServerMessage()) {
      // It isn't the PIN that was refused: the confirmed code can't be used for another attempt.
      handleApiError(failure);
      navigate({routeName: 'Start'});
    } else {
      yield* put(setErrorMessage({screen: 'PinLogin', errorMessage: failure.getMessage()}));
    }
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

export function* watchLogin() {
  yield* takeLatest(login, submitLogin);
}
