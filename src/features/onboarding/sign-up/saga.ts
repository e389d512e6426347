import {
  ApiError,
  GenericError,
  LoanApplicationError,
  LoanApplicationNotFoundError,
} from '#/api/errors';
import {unauthenticated} from '#/api/gateActions';
import {apiSaga} from '#/api/requests';
import {getSignupFlowType, getUnderwritingState} from '#/api/signup';
import type {LoanApplicationState} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {all, call, put, type SagaGenerator, select, takeEvery, takeLeading} from '#/core/effects';
import {leaveFor} from '#/core/navigation';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {getInstalledApps} from '#/platform/installedApps';
import {showAlert} from '#/platform/showAlert';
import {getAuthAction} from '#/session/auth/selectors';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {updateDeviceStateWithLocation} from '#/session/device-state/saga';
import {forgetToken, returnToFlowStart} from '../returnToFlowStart';
import * as actions from './actions';
import {fetchGenerateCurp} from './curp';
import {requestLocation} from './location';
import {reqNotifications} from './notifications';
import {advanceToNext, getPostAddressCompletionRoute} from './steps';

/** Fetches the steps of the signup. Without an answer, the known ones are kept. */
function* fetchFlowType() {
  try {
    const answer = yield* apiSaga(getSignupFlowType);
    if (answer) {
      yield* put(actions.updateFlowType(answer.type));
    }
  } catch {
    // Runs in the background, so errors aren't shown.
  }
}

/** Where the person's application for credit stands; "invalid" when the back end can't say. */
function* checkUnderwritingStatus(): SagaGenerator<LoanApplicationState | 'invalid'> {
  try {
    const answer = yield* apiSaga(getUnderwritingState);
    if (!answer) {
      throw new GenericError();
    }
    yield* put(actions.updateUnderwritingStatus(answer.state));
    return answer.state;
  } catch (error) {
    if (!(error instanceof ApiError)) {
      yield* put(emitAnalyticEventAction({name: 'UNDERWRITING_GET_REQUEST_FAILURE'}));
      throw error;
    }
    if (error instanceof LoanApplicationError || error instanceof LoanApplicationNotFoundError) {
      yield* put(emitAnalyticEventAction({name: 'INVALID_UNDERWRITING_STATUS_CHECK'}));
    }
    return 'invalid';
  }
}

/** The confirmation of the phone number has expired, so the back end refuses the signup. */
function* askForPhoneAgain() {
  if ((yield* select(getAuthAction)) === 'SIGNUP') {
    // Other requests that are under way will be refused too.
    yield* call(forgetToken);
    returnToFlowStart();
    showAlert({title: translate('signup_expired')});
  }
}

function* reqNotificationsWithRoute({
  payload,
}: ReturnType<typeof actions.getNotificationsPermission>) {
  yield* call(reqNotifications);
  leaveFor(payload.routeName, payload.params);
}

function* fetchInstalledApps() {
  const names = yield* call(() => getInstalledApps().catch(() => []));
  yield* put(actions.updateInstalledApps(names.join(', ')));
}

function* submitAddress({payload: {addressType}}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.SIGNUP) {
    yield* put(actions.submitSignupStep());
  }
}

export function* signupFlow() {
  yield* all([
    // Pressing twice must only lead one step further.
    takeLeading(actions.submitSignupStep, advanceToNext),
    takeEvery(confirmedAddress, submitAddress),
    takeLeading(actions.getGenerateCurp, fetchGenerateCurp),
    takeLeading(actions.fetchPostAddressCompletionRoute, getPostAddressCompletionRoute),
    takeEvery(actions.getNotifications, reqNotifications),
    takeEvery(actions.getNotificationsPermission, reqNotificationsWithRoute),
    takeEvery(actions.getFlowType, fetchFlowType),
    takeEvery(actions.promptLocation, requestLocation),
    takeEvery(unauthenticated, askForPhoneAgain),
    // Screens ask every few seconds, so requests would pile up while an answer is slow.
    takeLeading(actions.getUnderwritingStatus, checkUnderwritingStatus),
    takeEvery(actions.getInstalledApps, fetchInstalledApps),
    takeEvery(updateDeviceLocation, updateDeviceStateWithLocation),
  ]);
}
