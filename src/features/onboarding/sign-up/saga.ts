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
import {navigate, type RouteName} from '#/core/navigation';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/features/onboarding/actions';
import {getNotifications, updateUnderwritingStatus} from '#/features/onboarding/sign-up/actions';
import {getInstalledApps} from '#/platform/installedApps';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {updateDeviceStateWithLocation} from '#/session/device-state/saga';
import * as actions from './actions';
import {requestLocation} from './location';
import {reqNotifications} from './notifications';

/** Which steps the sign-up has. Without an answer it stays the one that is known. */
function* fetchFlowType() {
  try {
    const answer = yield* apiSaga(getSignupFlowType);
    if (answer) {
      yield* put(actions.updateFlowType(answer.type));
    }
  } catch {
    // Nobody asked for this, so nobody waits or is told.
  }
}

/** Where the person's application for credit stands; "invalid" when the back end can't say. */
export function* checkUnderwritingStatus(): SagaGenerator<LoanApplicationState | 'invalid'> {
  yield* put(startBlockingNetworkRequest());
  try {
    const answer = yield* apiSaga(getUnderwritingState);
    if (!answer) {
      throw new GenericError();
    }
    yield* put(updateUnderwritingStatus(answer.state));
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
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

function* reqNotificationsWithRoute({
  payload,
}: ReturnType<typeof actions.getNotificationsPermission>) {
  yield* call(reqNotifications);
  navigate<RouteName>(payload);
}

function* fetchInstalledApps() {
  const names = yield* call(() => getInstalledApps().catch(() => []));
  yield* put(actions.updateInstalledApps(names.join(', ')));
}

export function* signupFlow() {
  yield* all([
    takeEvery(getNotifications, reqNotifications),
    takeEvery(actions.getNotificationsPermission, reqNotificationsWithRoute),
    takeEvery(actions.getFlowType, fetchFlowType),
    takeEvery(actions.promptLocation, requestLocation),
    // Screens ask at a steady pace, which a slow answer must not pile up.
    takeLeading(actions.getUnderwritingStatus, checkUnderwritingStatus),
    takeEvery(actions.getInstalledApps, fetchInstalledApps),
    takeEvery(updateDeviceLocation, updateDeviceStateWithLocation),
  ]);
}
