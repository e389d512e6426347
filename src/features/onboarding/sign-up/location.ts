import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, race, type SagaGenerator, select, take, wrapInTask} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {unlessLeft} from '#/core/untilScreenLeft';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {getGeolocationData} from '#/platform/location';
import {LocationFailure} from '#/platform/locationFailure';
import {logOutRequestCompleted} from '#/session/auth/actions';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {gotGeolocation, reset, updateNavBackFromLocationScreen} from '#/session/featureActions';
import {
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';

/** Returns the error message for a failed location request. `refusal` is the text for a denied permission. */
const explainLocationFailure = ({code}: LocationFailure, refusal: TranslationKey): string =>
  translate(code === 'PERMISSION_DENIED' ? refusal : 'location_not_found');

/**
 * Reads and stores the location for the sign-up. Returns false if the user has gone back, or if reading has
 * failed. `GeolocationPrompt` then shows the error.
 */
export const requestGeolocation = wrapInTask(function* (): SagaGenerator<boolean> {
  yield* put(startBlockingNetworkRequest());
  try {
    const position = yield* unlessLeft(() => call(getGeolocationData, {canPromptUser: true}));
    if (position) {
      yield* put(gotGeolocation(position));
    }
    return Boolean(position);
  } catch (error) {
    if (!(error instanceof LocationFailure)) {
      throw error;
    }
    const {code, message} = error;
    const errorMessage = explainLocationFailure(error, 'ui_location_error_description');
    yield* put(setErrorMessage({screen: 'GeolocationPrompt', errorMessage}));
    navigate({routeName: 'GeolocationPrompt'});
    if (code === 'PERMISSION_DENIED') {
      yield* put(emitAnalyticEventAction({name: 'LOCATION_ENTRY_PERMISSION_DENIED'}));
    } else {
      const params = code === 'TIMEOUT' ? undefined : {error: JSON.stringify({code, message})};
      yield* put(emitAnalyticEventAction({name: 'LOCATION_ENTRY_LOCATION_ERROR', params}));
    }
    return false;
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
});

/** Returns whether the user is signing in. The typed PIN is kept until the session has started. */
const getIsSigningIn = ({pinLogin}: RootState) => pinLogin.pinCode !== '';

/** Reads the phone's location for the location screen, and sends it to the back end. */
export const requestLocation = wrapInTask(function* () {
  yield* put(actions.startBlockingNetworkRequestSignup());
  if (yield* select(getIsSigningIn)) {
    // A new session resets the store. Wait for this, because it would delete the location.
    const {hasBegun} = yield* race({hasBegun: take(reset), end: take(logOutRequestCompleted)});
    if (!hasBegun) {
      return;
    }
    yield* put(actions.startBlockingNetworkRequestSignup());
  }
  yield* put(actions.updateErrorMessage(''));
  try {
    const position = yield* call(getGeolocationData, {canPromptUser: true});
    yield* put(emitAnalyticEventAction({name: 'LOCATION_ENTRY_REQUESTED'}));
    yield* put(gotGeolocation(position));
    yield* put(updateDeviceLocation());
  } catch (error) {
    if (!(error instanceof LocationFailure)) {
      throw error;
    }
    const isDenied = error.code === 'PERMISSION_DENIED';
    const name = isDenied ? 'LOCATION_ENTRY_PERMISSION_DENIED' : 'LOCATION_ENTRY_LOCATION_ERROR';
    yield* put(emitAnalyticEventAction({name}));
    yield* put(
      actions.updateErrorMessage(explainLocationFailure(error, 'ui_location_not_enabled')),
    );
  } finally {
    yield* put(actions.finishBlockingNetworkRequestSignup());
    // The home screen waits for this action, even if the location request has failed.
    yield* put(updateNavBackFromLocationScreen(true));
  }
});
