import {
  ApiError,
  GenericError,
  LoanApplicationError,
  LoanApplicationNotFoundError,
} from '#/api/errors';
import {apiSaga} from '#/api/requests';
import {getSignupFlowType, getUnderwritingState} from '#/api/signup';
import type {LoanApplicationState} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {all, call, put, type SagaGenerator, takeEvery, takeLeading} from '#/core/effects';
import {leaveFor} from '#/core/navigation';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getInstalledApps} from '#/platform/installedApps';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {updateDeviceStateWithLocation} from '#/session/device-state/saga';
import * as actions from './actions';
import {fetchGenerateCurp} from './curp';
import {requestLocation} from './location';
import {reqNotifications} from './notifications';
import {advanceToNext, getPostAddressCompletionRoute} from './steps';

/**
 * Fetches the version of the sign-up, which determines its steps. If the request fails, the last known
 * version is kept.
 */
function* fetchFlowType() {
  try {
    const response = yield* apiSaga(getSignupFlowType);
    if (response) {
      yield* put(actions.updateFlowType(response.type));
    }
  } catch {
    // Show no error, because this request runs in the background.
  }
}

/** Fetches the status of the user's application for credit. Returns "invalid" if the request fails. */
function* checkUnderwritingStatus(): SagaGenerator<LoanApplicationState | 'invalid'> {
  try {
    const response = yield* apiSaga(getUnderwritingState);
    if (!response) {
      throw new GenericError();
    }
    yield* put(actions.updateUnderwritingStatus(response.state));
    return response.state;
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
    // The second tap of a double tap must not skip a step.
    takeLeading(actions.submitSignupStep, advanceToNext),
    takeEvery(confirmedAddress, submitAddress),
    takeLeading(actions.getGenerateCurp, fetchGenerateCurp),
    takeLeading(actions.fetchPostAddressCompletionRoute, getPostAddressCompletionRoute),
    takeEvery(actions.getNotifications, reqNotifications),
    takeEvery(actions.getNotificationsPermission, reqNotificationsWithRoute),
    takeEvery(actions.getFlowType, fetchFlowType),
    takeEvery(actions.promptLocation, requestLocation),
    // Screens poll the status. Ignore a poll while the previous request is in flight, so that slow requests
    // don't pile up.
    takeLeading(actions.getUnderwritingStatus, checkUnderwritingStatus),
    takeEvery(actions.getInstalledApps, fetchInstalledApps),
    takeEvery(updateDeviceLocation, updateDeviceStateWithLocation),
  ]);
}
