import {SignupBlockedError} from '#/api/errors';
import {getErrorMessage, requireResponse, toApiError} from '#/api/requests';
import {signup} from '#/api/signup';
import type {SignupRequest} from '#/api/types/signup';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {showErrorToast} from '#/core/toasts';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {adaptAmountStringToWire} from '#/localisation/money';
import {attribution} from '#/platform/attribution';
import {getDeviceFacts} from '#/platform/deviceFacts';
import {deviceInformation} from '#/platform/deviceInformation';
import {fraudSignals} from '#/platform/fraudSignals';
import {loggedIn, updateAuthState} from '#/session/auth/actions';
import {authenticateMarketplace, branchSetIdentity} from '#/session/featureActions';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';
import type {SignupState} from './reducer';

const getSignup = (state: RootState) => state.signup;
const getAddress = (state: RootState) => state.address.address ?? {};

const getLocation = ({latitude, longitude, altitude}: SignupState) =>
  latitude && longitude ? {latitude, longitude, altitude} : null;

function* makeSignupRequestBody(installReferrer: string): SagaGenerator<SignupRequest> {
  const applicant = yield* select(getSignup);
  const address = yield* select(getAddress);
  const {carrier} = yield* call(getDeviceFacts);
  const {income} = applicant;
  return {
    androidInstallReferrer: installReferrer || null,
    firstName: applicant.firstName,
    maternalLastName: applicant.maternalLastName,
    paternalLastName: applicant.paternalLastName,
    pin: applicant.firstPin,
    email: applicant.emailAddress,
    occupation: applicant.occupation,
    income: income === 0 ? null : adaptAmountStringToWire(String(income), 'MXN'),
    birthCountryIso: applicant.birthCountry,
    deviceState: {apps: applicant.installedApps, location: getLocation(applicant), carrier},
    address: {
      addressMX: {
        buildingNumber: address.buildingNumber,
        interiorNumber: address.interiorNumber,
        street: address.street,
        colony: address.colony,
        city: address.city,
        state: address.state || null,
        postalCode: address.postalCode,
        delegation: null,
        predetermined: address.predetermined,
        addressedTo: address.addressedTo,
      },
      placeId: address.placeId,
      countryIso2: 'MX',
    },
    curp: applicant.curp,
  };
}

/** Returns the screen where the user can correct a rejected PIN or CURP, or else the general error screen. */
function findErrorScreen(errorMessage: string) {
  if (/NIP|PIN/.test(errorMessage)) {
    return 'SignupPinEntry';
  }
  return errorMessage.includes('CURP') ? 'DocumentEntry' : 'SignupErrorScreen';
}

function* showSignupError(error: unknown) {
  if (error instanceof SignupBlockedError) {
    yield* put(actions.signupBlockedError(error));
    navigate({routeName: 'SignupBlocked'});
    return;
  }
  const failure = toApiError(error);
  const errorMessage = failure.getMessage();
  const screen = findErrorScreen(errorMessage);
  yield* put(actions.signupRequestError(failure));
  if (screen === 'SignupPinEntry') {
    yield* put(actions.invalidPinEntry());
  }
  yield* put(setErrorMessage({screen, errorMessage}));
  navigate({routeName: screen});
}

function* createAccount() {
  fraudSignals.upload();
  const installReferrer = deviceInformation.getInstallReferrer();
  const body = yield* call(makeSignupRequestBody, installReferrer);
  const {authAction, token, userUuid} = yield* requireResponse(signup, body);
  yield* put(clearErrorMessage());
  if (authAction !== 'API') {
    throw new InvalidApplicationStateError(
      `Invalid authAction returned from login. Expected 'API' but was ${authAction}`,
    );
  }
  // From here on the user has an account and sees home, even if they have gone back.
  yield* put(updateAuthState({accessToken: token, authAction}));
  yield* put(branchSetIdentity(userUuid));
  attribution.logEvent('COMPLETE_REGISTRATION').catch(reportError);
  yield* put(loggedIn());
  yield* put(actions.getNotifications());
  yield* put(authenticateMarketplace(token));
  yield* put(emitAnalyticEventAction({name: 'SIGN_UP', params: {method: installReferrer}}));
}

function* makeSignupRequest() {
  const submittedScreen = getCurrentScreen();
  yield* withLoadingFlag(
    [startBlockingNetworkRequest, finishBlockingNetworkRequest],
    createAccount,
    function* (error) {
      if (isInFront(submittedScreen)) {
        yield* call(showSignupError, error);
      } else {
        showErrorToast({title: getErrorMessage(error)});
      }
    },
  );
}

/** Ignores further submissions while a request is in flight, because each one could create an account. */
export function* watchSignupFlowCompleted() {
  yield* takeLeading(actions.startSignupRequest, makeSignupRequest);
}
