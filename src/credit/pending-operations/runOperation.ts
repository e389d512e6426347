import {isOutcomeUnknown, NoResponseError} from '#/api/errors';
import {toApiError} from '#/api/requests';
import {getTime} from '#/core/backEndTime';
import {call, put, type SagaGenerator, select, wrapInTask} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import {checkStatusRepeatedly} from './checkStatus';
import type {
  CardPayment,
  NewOperation,
  OperationAttempt,
  OperationKind,
  PendingOperation,
  SendRequest,
} from './operations';
import {
  deleteOperation,
  findPendingOperation,
  isUnchanged,
  saveOperation,
  setPendingOperation,
} from './pendingOperations';
import {showInFlight, showSucceeded, showUnconfirmed, stopTracking} from './statusAlerts';

/*
 * Runs operations that can't be undone, such as signing a loan, placing an order or withdrawing money:
 *
 *     if (yield* call(canStartOperation, loans, subject)) {...}    // before the loan is offered
 *     const {hasSucceeded, response} = yield* runOperation(loans, {id, subject, title, amount}, () =>
 *       requireResponse(api.confirmDirectLoan, loanInfo),
 *     );
 *
 * An operation is stored on the phone before its request is sent, and deleted after a definite result. If the response
 * is lost, the operation stays unconfirmed:
 *
 * - `watchUnconfirmed` keeps checking its status, also after a restart, and shows the user the result.
 * - `canStartOperation` warns the user who wants to start another one with the same subject, or prevents it.
 * - No alert sends a request again. To retry, the user confirms the form again, because it shows what is sent.
 */

export interface OperationOutcome<Result> {
  /**
   * False if the outcome is unknown, or if the user has already seen it. In both cases, the caller has
   * nothing to show, because `runOperation` has informed the user.
   */
  hasSucceeded: boolean;
  /** Undefined if the response was lost, but the back end has confirmed the success later. */
  response?: Result;
}

/**
 * Runs the `onSuccess` of a successful operation, then removes the operation. Returns false if another saga
 * has already changed it. In that case, an alert shows the result.
 */
function* completeOperation(
  kind: OperationKind,
  operation: PendingOperation,
  response?: unknown,
): SagaGenerator<boolean> {
  if (!(yield* select(isUnchanged, operation))) {
    return false;
  }
  if (kind.onSuccess) {
    yield* call(kind.onSuccess, operation, response as object | undefined);
  }
  yield* call(deleteOperation, operation);
  return true;
}

/** Sends the request of an operation and returns the outcome. Throws if the operation has failed. */
export const runOperation = wrapInTask(function* <Result>(
  kind: OperationKind,
  {cardUuid, ...request}: NewOperation,
  send: SendRequest<Result>,
): SagaGenerator<OperationOutcome<Result>> {
  const earlier = yield* select(findPendingOperation, kind, request.id);
  if (earlier?.isInFlight) {
    showInFlight(earlier);
    return {hasSucceeded: false};
  }
  const earlierAttempts = earlier?.attempts ?? [];
  let attempt: OperationAttempt = {sentAt: getTime(), cardUuid};
  let operation: PendingOperation = {
    ...request,
    // The outcome of the first attempt can only be found by the values from before it.
    data: earlier?.data ?? request.data,
    kind: kind.name,
    attempts: [...earlierAttempts, attempt],
    startedAt: earlier?.startedAt ?? attempt.sentAt,
    isRepeated: earlier !== undefined,
    isInFlight: true,
  };
  const screen = getCurrentScreen();
  yield* call(saveOperation, operation);
  function* savePayment(payment: CardPayment) {
    // If the user has read meanwhile that an earlier attempt has succeeded, don't charge this card, too.
    if (!(yield* select(isUnchanged, operation))) {
      throw new NoResponseError();
    }
    attempt = {...attempt, ...payment};
    operation = {...operation, attempts: [...earlierAttempts, attempt]};
    yield* call(saveOperation, operation);
  }
  try {
    const response = (yield* call(send, savePayment)) as Result;
    const isFirst = yield* call(completeOperation, kind, operation, response);
    return isFirst ? {hasSucceeded: true, response} : {hasSucceeded: false};
  } catch (error) {
    const isRejected = !isOutcomeUnknown(toApiError(error));
    // If the back end has rejected the request, only the earlier attempts are left. They may have succeeded, which
    // can even be the reason for the rejection.
    const unconfirmed =
      earlier && isRejected && !attempt.clientSecret
        ? earlier
        : {
            ...operation,
            // A phone that was asleep may have sent the request only now.
            attempts: [...earlierAttempts, {...attempt, sentAt: getTime()}],
            isInFlight: false,
          };
    const status =
      isRejected && !earlier ? 'failed' : yield* call(checkStatusRepeatedly, kind, unconfirmed);
    if (status === 'succeeded' && earlier && kind.repeatedText) {
      yield* call(showSucceeded, kind, operation);
      return {hasSucceeded: false};
    }
    if (status === 'succeeded') {
      return {hasSucceeded: yield* call(completeOperation, kind, operation)};
    }
    if (status === 'failed') {
      yield* call(deleteOperation, operation);
      throw error;
    }
    // If another saga has changed the operation, the user knows the outcome already.
    if (!(yield* select(isUnchanged, operation))) {
      return {hasSucceeded: false};
    }
    yield* call(saveOperation, unconfirmed);
    if (status === 'unclear') {
      yield* call(stopTracking, kind, unconfirmed);
    } else {
      const canRetry = kind.isIdempotent && isInFront(screen);
      yield* call(showUnconfirmed, kind, unconfirmed, canRetry);
    }
    if (isRejected) {
      // The form shows why this attempt was rejected.
      throw error;
    }
    return {hasSucceeded: false};
  } finally {
    // If the operation is still unchanged, this saga was cancelled.
    if (yield* select(isUnchanged, operation)) {
      yield* put(setPendingOperation({...operation, isInFlight: false}));
    }
  }
});
