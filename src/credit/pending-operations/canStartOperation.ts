import {call, type SagaGenerator, select} from '#/core/effects';
import {showWarningToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {checkStatus} from './checkStatus';
import type {NewOperation, OperationKind, PendingOperation} from './operations';
import {
  deleteOperation,
  findPendingOperation,
  getPendingOperations,
  isUnchanged,
} from './pendingOperations';
import {
  canPayAgain,
  describeOperation,
  showInFlight,
  showSucceeded,
  showUnconfirmed,
  stopTracking,
  untilAlertClosed,
} from './statusAlerts';

/** Warns the user that an earlier payment may still succeed. Returns whether they want to pay again. */
function* confirmSecondPayment(
  kind: OperationKind,
  operation: PendingOperation,
): SagaGenerator<boolean> {
  const payAgain = {text: translate('operation_pay_again')};
  const pressed = yield* call(() =>
    untilAlertClosed(operation, {
      title: 'operation_unconfirmed',
      text: 'operation_pay_again_warning',
      buttons: [payAgain],
    }),
  );
  if (pressed !== payAgain) {
    return false;
  }
  // The first payment may have succeeded while the alert was open.
  const latest = yield* select(findPendingOperation, kind, operation.id);
  if (latest && (yield* call(checkStatus, kind, latest)) === 'succeeded') {
    yield* call(showSucceeded, kind, latest);
    return false;
  }
  return latest !== undefined;
}

/**
 * Whether the user may start another operation while this one is unconfirmed. If not, shows them the reason.
 */
function* canStartAnother(
  kind: OperationKind,
  operation: PendingOperation,
): SagaGenerator<boolean> {
  if (canPayAgain(kind, operation)) {
    return yield* call(confirmSecondPayment, kind, operation);
  }
  if (operation.isInFlight) {
    showInFlight(operation);
  } else {
    yield* call(showUnconfirmed, kind, operation);
  }
  return false;
}

/**
 * Whether the user may start an operation. First checks earlier operations with the same subject, and shows
 * their status. If one of them is still unconfirmed, the user can retry it, but usually not start a new one.
 *
 * If the user has already pressed the button, pass their operation as `confirmed`. It counts as a retry of an earlier
 * operation with the same id, unless that one has charged another card.
 */
export function* canStartOperation(
  kind: OperationKind,
  subject: string,
  confirmed?: Pick<NewOperation, 'id' | 'cardUuid'>,
): SagaGenerator<boolean> {
  const earlier = (yield* select(getPendingOperations, kind)).filter(
    operation => operation.subject === subject,
  );
  for (const operation of earlier) {
    const isRetry =
      operation.id === confirmed?.id &&
      operation.attempts.every(({cardUuid}) => cardUuid === confirmed.cardUuid);
    const status = yield* call(checkStatus, kind, operation);
    if (!(yield* select(isUnchanged, operation))) {
      return false;
    }
    if (status === 'succeeded') {
      yield* call(showSucceeded, kind, isRetry ? {...operation, isRepeated: true} : operation);
      return false;
    }
    if (status === 'failed') {
      yield* call(deleteOperation, operation);
      showWarningToast({
        title: translate('operation_failed'),
        text: describeOperation(operation),
      });
    } else if (status === 'unclear') {
      yield* call(stopTracking, kind, operation);
      return false;
    } else if (!isRetry && !(yield* call(canStartAnother, kind, operation))) {
      return false;
    }
  }
  return true;
}
