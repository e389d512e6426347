import {call, delay, select, takeLeading} from '#/core/effects';
import {isAlertOpen} from '#/platform/showAlert';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {checkStatus} from './checkStatus';
import type {OperationKind, PendingOperation} from './operations';
import {
  findPendingOperation,
  getPendingOperations,
  isUnchanged,
  loadedPendingOperations,
} from './pendingOperations';
import {showStatusAlert, showSucceeded, showUnconfirmed, stopTracking} from './statusAlerts';

const ALERT_POLL_MS = 500;

/** Checks an unconfirmed operation and shows the result. If that is still unknown, shows an alert only once. */
function* reportStatus(kind: OperationKind, operation: PendingOperation) {
  const status = yield* call(checkStatus, kind, operation);
  if (!(yield* select(isUnchanged, operation))) {
    return;
  }
  if (status === 'succeeded') {
    yield* call(showSucceeded, kind, operation);
  } else if (status === 'failed') {
    yield* showStatusAlert(operation, {
      title: 'operation_failed',
      text: kind.failedText ?? 'operation_failed_retry',
    });
  } else if (status === 'unclear') {
    yield* call(stopTracking, kind, operation);
  } else if (!operation.isUserInformed) {
    yield* call(showUnconfirmed, kind, operation);
  }
}

/** Waits until the user has entered their PIN and can see an alert. */
function* untilAlertVisible() {
  yield* call(untilUnlocked);
  // Wait until other alerts are closed. Otherwise, the result would open behind them, and would be lost if the
  // app were closed.
  while (isAlertOpen()) {
    yield* delay(ALERT_POLL_MS);
  }
}

function* checkUnconfirmed(kind: OperationKind) {
  for (const {id} of yield* select(getPendingOperations, kind)) {
    // Check the status after that, so that it includes what the user has confirmed at their bank meanwhile.
    yield* call(untilAlertVisible);
    const operation = yield* select(findPendingOperation, kind, id);
    if (operation && !operation.isInFlight) {
      yield* call(reportStatus, kind, operation);
    }
  }
}

/**
 * Checks the unconfirmed operations of a kind when the app starts, and after each refetch of the bootstrap payload.
 * Each kind needs this saga.
 */
export function* watchUnconfirmed(kind: OperationKind) {
  yield* takeLeading([loadedPendingOperations, gotBootstrapResponse], () => checkUnconfirmed(kind));
}
