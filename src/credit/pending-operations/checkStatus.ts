import {reportUnlessApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {getTime} from '#/core/backEndTime';
import {call, delay, type SagaGenerator} from '#/core/effects';
import type {FetchedStatus, PendingOperation} from './actions';
import type {OperationKind} from './operationKinds';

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

const isPastDelivery = ({attempts, isInFlight}: PendingOperation): boolean =>
  !isInFlight && attempts.every(({sentAt}) => getTime() - sentAt > MAX_DELIVERY_MS);

/** `unknown`: the status couldn't be fetched. */
type OperationStatus = FetchedStatus | 'unknown';

/** Whether further checks of an unconfirmed operation are useless, so that the user has to find out themselves. */
export const isTrackingOver = (
  {startedAt, isInFlight}: PendingOperation,
  status: OperationStatus,
): boolean => status === 'unclear' || (!isInFlight && getTime() - startedAt > MAX_UNCONFIRMED_MS);

export function* checkStatus(
  {fetchStatus}: OperationKind,
  operation: PendingOperation,
): SagaGenerator<OperationStatus> {
  if (operation.succeededAt) {
    return 'succeeded';
  }
  try {
    const status = yield* withTimeout(CHECK_TIMEOUT_MS, () => fetchStatus(operation));
    if (status !== 'notFound' && status !== 'unclear') {
      return status;
    }
    if (!isPastDelivery(operation)) {
      return 'notFound';
    }
    return status === 'notFound' ? 'failed' : status;
  } catch (error) {
    reportUnlessApiError(error);
    return 'unknown';
  }
}

export function* checkStatusRepeatedly(
  kind: OperationKind,
  operation: PendingOperation,
): SagaGenerator<OperationStatus> {
  let status: OperationStatus = 'unknown';
  for (const pauseMs of CHECK_PAUSES_MS) {
    yield* delay(pauseMs);
    status = yield* call(checkStatus, kind, operation);
    if (status !== 'notFound' && status !== 'unknown') {
      break;
    }
  }
  return status;
}
