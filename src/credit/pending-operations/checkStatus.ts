import {reportUnlessApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {getTime} from '#/core/backEndTime';
import {call, delay, type SagaGenerator} from '#/core/effects';
import type {FetchedStatus, OperationKind, PendingOperation} from './operations';

/**
 * How long after it was sent a request may still reach the back end: its timeout on the phone, and two minutes
 * after that.
 */
const MAX_DELIVERY_MS = 3 * 60_000;
/**
 * After this time, the app stops checking an unconfirmed operation. The back end recognises a repeated
 * payment for 24 hours, so this limit is an hour shorter.
 */
const MAX_UNCONFIRMED_MS = 23 * 60 * 60_000;
const CHECK_TIMEOUT_MS = 15_000;
const CHECK_PAUSES_MS = [0, 2000, 4000];

/** Whether a request of the operation may still reach the back end. */
const canStillArrive = ({attempts, isInFlight}: PendingOperation): boolean =>
  isInFlight || attempts.some(({sentAt}) => getTime() - sentAt <= MAX_DELIVERY_MS);

const isTooOld = ({isInFlight, startedAt}: PendingOperation): boolean =>
  !isInFlight && getTime() - startedAt > MAX_UNCONFIRMED_MS;

/**
 * `unknown`: a later check may find out the outcome.
 * `unclear`: no later check will, so that the user has to find out themselves.
 */
type OperationStatus = Exclude<FetchedStatus, 'notFound'> | 'unknown';

export function* checkStatus(
  {fetchStatus}: OperationKind,
  operation: PendingOperation,
): SagaGenerator<OperationStatus> {
  if (operation.succeededAt) {
    return 'succeeded';
  }
  let status: FetchedStatus | undefined;
  try {
    status = yield* withTimeout(CHECK_TIMEOUT_MS, () => fetchStatus(operation));
  } catch (error) {
    reportUnlessApiError(error);
  }
  if (status === 'succeeded' || status === 'failed') {
    return status;
  }
  if (status === 'notFound' && !canStillArrive(operation)) {
    return 'failed';
  }
  if (isTooOld(operation) || (status === 'unclear' && !canStillArrive(operation))) {
    return 'unclear';
  }
  return status === 'awaitingBank' ? status : 'unknown';
}

export function* checkStatusRepeatedly(
  kind: OperationKind,
  operation: PendingOperation,
): SagaGenerator<OperationStatus> {
  let status: OperationStatus = 'unknown';
  for (const pauseMs of CHECK_PAUSES_MS) {
    yield* delay(pauseMs);
    status = yield* call(checkStatus, kind, operation);
    if (status !== 'unknown') {
      break;
    }
  }
  return status;
}
