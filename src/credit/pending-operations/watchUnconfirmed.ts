import {call, delay, select, takeEvery, takeLeading} from '#/core/effects';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {isAlertOpen} from '#/platform/showAlert';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {finishBlockingNetworkRequest, startBlockingNetworkRequest} from '../actions';
import {handleAction, readOutcome} from '../card-payment/cardActionHandler';
import {loadedPendingOperations, type PendingOperation, returnToBank} from './actions';
import {checkStatus, isTrackingOver} from './checkStatus';
import {type OperationKind, watchedKinds} from './operationKinds';
import {findPendingOperation, getPendingOperations, isUnchanged} from './selectors';
import {
  removeAcknowledged,
  showStatusAlert,
  showSucceeded,
  showUnconfirmed,
  stopTracking,
} from './statusAlerts';

const ALERT_POLL_MS = 500;

/**
 * Checks an unconfirmed operation and shows the result. If the outcome is still unknown, shows an alert only
 * the first time, or if the user has requested the check.
 */
function* reportStatus(kind: OperationKind, operation: PendingOperation, isRequested = false) {
  const status = yield* call(checkStatus, kind, operation);
  if (!(yield* select(isUnchanged, operation))) {
    return;
  }
  if (status === 'acknowledged') {
    yield* call(removeAcknowledged, kind, operation);
  } else if (status === 'succeeded') {
    yield* call(showSucceeded, kind, operation);
  } else if (status === 'failed') {
    yield* showStatusAlert(operation, {
      title: 'operation_failed',
      text: kind.failedText ?? 'operation_failed_retry',
    });
  } else if (isTrackingOver(operation, status)) {
    yield* call(stopTracking, operation);
  } else if (isRequested || !operation.isUserInformed) {
    yield* call(showUnconfirmed, kind, operation, status);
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
  const operations = (yield* select(getPendingOperations)).filter(
    ({kind: name}) => name === kind.name,
  );
  for (const {id} of operations) {
    // Check the status after that, so that it includes what the user has confirmed at their bank meanwhile.
    yield* call(untilAlertVisible);
    const operation = yield* select(findPendingOperation, kind, id);
    if (operation && !operation.isInFlight) {
      yield* call(reportStatus, kind, operation);
    }
  }
}

/**
 * Opens the bank's confirmation again, then shows the outcome. If several cards were used, opens that of the latest
 * payment that the bank can still approve.
 */
function* confirmWithBankAgain(kind: OperationKind, id: string) {
  const operation = yield* select(findPendingOperation, kind, id);
  if (!operation || operation.isInFlight || operation.succeededAt) {
    return;
  }
  for (const {clientSecret} of [...operation.attempts].reverse()) {
    if (clientSecret && (yield* call(readOutcome, clientSecret)).isPaid === undefined) {
      yield* call(handleAction, clientSecret);
      break;
    }
  }
  yield* call(reportStatus, kind, operation, true);
}

/**
 * Checks the unconfirmed operations of a kind when the app starts or the user logs in, and after each refetch
 * of the bootstrap payload. Each kind needs this saga: without it, `runOperation` throws.
 */
export function* watchUnconfirmed(kind: OperationKind) {
  watchedKinds.set(kind.name, kind);
  yield* takeLeading([loadedPendingOperations, gotBootstrapResponse], () => checkUnconfirmed(kind));
  yield* takeEvery(returnToBank, function* ({payload}) {
    if (payload.kind === kind.name) {
      yield* withLoadingFlag([startBlockingNetworkRequest, finishBlockingNetworkRequest], () =>
        confirmWithBankAgain(kind, payload.id),
      );
    }
  });
}

/** Informs the user about stored operations that this version of the app can't read or check. */
export function* reportUnknown() {
  const operations = yield* select(getPendingOperations);
  for (const operation of operations.filter(({kind}) => !watchedKinds.has(kind))) {
    yield* call(untilAlertVisible);
    if (yield* select(isUnchanged, operation)) {
      yield* call(stopTracking, operation);
    }
  }
}
