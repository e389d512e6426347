import {GenericError, isOutcomeUnknown, NoResponseError} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {getTime} from '#/core/backEndTime';
import {refetchLater} from '#/core/cachedRecords';
import {
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  spawn,
  takeEvery,
  takeLeading,
  wrapInTask,
} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {hideToasts, showToast, showWarningToast, type Toast} from '#/core/toasts';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {type AlertButton, isAlertOpen, showAlert} from '#/platform/showAlert';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {finishBlockingNetworkRequest, startBlockingNetworkRequest} from '../actions';
import {handleAction, readOutcome} from '../card-payment/cardActionHandler';
import {refreshCredit} from '../refreshCredit';
import {
  type CardPayment,
  loadedPendingOperations,
  type NewOperation,
  type OperationAttempt,
  type PendingOperation,
  returnToBank,
  type SendRequest,
  setPendingOperation,
} from './actions';
import {type OperationKind, watchedKinds} from './operationKinds';
import {restoreDescription} from './pendingAfterLogout';
import {deleteOperation, saveOperation, untilOperationsRestored} from './saveOperation';

/*
 * Runs operations that can't be undone, such as signing a loan, placing an order or withdrawing money:
 *
 *     if (yield* call(canStartOperation, loans, subject)) {...}    // before the loan is offered
 *     const {hasSucceeded, response} = yield* runOperation(loans, {id, subject, title, amount}, () =>
 *       requireResponse(api.confirmDirectLoan, loanInfo),
 *     );
 *
 * An operation is saved on the phone before its request is sent, and removed only after a definite result.
 * If the response is lost, the operation stays unconfirmed. The app then keeps checking its status, also
 * after a restart or a new login, and shows the user the result as soon as it is known.
 *
 * No alert sends a request again. To retry, the user confirms the form again, because it shows what is sent.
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
 * How long after it was sent a request may still reach the back end: its timeout on the phone, and two minutes
 * after that.
 */
const MAX_DELIVERY_MS = 3 * 60_000;
/**
 * After this time, the app stops checking an unconfirmed operation. The back end recognises a repeated
 * payment for 24 hours, so this limit is an hour shorter.
 */
const MAX_UNCONFIRMED_MS = 23 * 60 * 60_000;
/** How long the back end may take to include a successful operation in the user's records. */
const MAX_SETTLEMENT_MS = 24 * 60 * 60_000;
/** After this time, what the form showed when the user pressed the button may be outdated. */
const MAX_PRESS_AGE_MS = 5 * 60_000;
/** After this time, a toast shows that a request takes longer than usual. */
const SLOW_AFTER_MS = 15_000;
const CHECK_TIMEOUT_MS = 15_000;
const CHECK_PAUSES_MS = [0, 2000, 4000];
const ALERT_POLL_MS = 500;

const getPendingOperations = ({pendingOperations}: RootState) => pendingOperations;

export const findPendingOperation = (
  {pendingOperations}: RootState,
  {name}: OperationKind,
  id: string,
) => pendingOperations.find(operation => operation.kind === name && operation.id === id);

/**
 * Whether an operation is unchanged in the store. If not, another saga has updated, retried or removed it in
 * the meantime.
 */
const isUnchanged = ({pendingOperations}: RootState, operation: PendingOperation): boolean =>
  pendingOperations.includes(operation);

const isPastDelivery = ({attempts, isInFlight}: PendingOperation): boolean =>
  !isInFlight && attempts.every(({sentAt}) => getTime() - sentAt > MAX_DELIVERY_MS);

const isExpired = ({startedAt, isInFlight}: PendingOperation): boolean =>
  !isInFlight && getTime() - startedAt > MAX_UNCONFIRMED_MS;

/**
 * `acknowledged`: the user knows that the operation has succeeded.
 * `notFound`: the back end doesn't know the operation, but its request may still arrive.
 * `unknown`: the status couldn't be fetched.
 */
type OperationStatus =
  'succeeded' | 'acknowledged' | 'failed' | 'notFound' | 'awaitingBank' | 'unknown';

function* checkStatus(
  {fetchStatus}: OperationKind,
  operation: PendingOperation,
): SagaGenerator<OperationStatus> {
  if (operation.succeededAt) {
    return operation.isUserInformed ? 'acknowledged' : 'succeeded';
  }
  try {
    const fetchedStatus = yield* withTimeout(CHECK_TIMEOUT_MS, () => fetchStatus(operation));
    if (fetchedStatus === 'awaitingBank') {
      return fetchedStatus;
    }
    if (fetchedStatus === undefined) {
      return isPastDelivery(operation) ? 'failed' : 'notFound';
    }
    return fetchedStatus ? 'succeeded' : 'failed';
  } catch (error) {
    reportUnlessApiError(error);
    return 'unknown';
  }
}

function* checkStatusRepeatedly(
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

/** Returns the title and the amount, for example "Farmacia La Ceiba, $480.00". */
export const describeOperation = ({title, amount}: Pick<PendingOperation, 'title' | 'amount'>) =>
  amount ? `${title}, ${amount}` : title;

interface StatusAlert {
  title: TranslationKey;
  /** Follows the description of the operation. */
  text?: TranslationKey;
  /** The buttons besides the one that closes the alert. */
  buttons?: AlertButton[];
}

/** Shows an alert about an operation, and returns the button that the user presses. */
const untilAlertClosed = (operation: PendingOperation, {title, text, buttons = []}: StatusAlert) =>
  new Promise<AlertButton>(resolve => {
    const close: AlertButton = {text: translate('ui_close'), style: 'cancel'};
    const description = describeOperation(operation);
    showAlert({
      title: translate(title),
      message: text ? `${description}. ${translate(text)}` : description,
      buttons: [close, ...buttons].map(button => ({...button, onPress: () => resolve(button)})),
    });
  });

/**
 * Shows an alert about an operation, and runs `onClose` when the user closes it. If the app is closed before
 * that, the alert appears again after the restart. Doesn't wait for the user, because callers may have set a
 * loading flag.
 */
function* showStatusAlert(
  operation: PendingOperation,
  alert: StatusAlert,
  onClose: (operation: PendingOperation) => Generator = deleteOperation,
) {
  yield* spawn(duringSession, function* () {
    const pressed = yield* call(untilAlertClosed, operation, alert);
    // The user may have started the operation again meanwhile.
    if (yield* select(isUnchanged, operation)) {
      yield* call(onClose, operation);
    }
    pressed.onPress?.();
  });
}

/** Removes a successful operation that the user knows about, unless it is kept for a day. */
function* removeAcknowledged(kind: OperationKind, operation: PendingOperation) {
  const {isUserInformed, succeededAt = getTime()} = operation;
  if (!kind.isKeptForADay || getTime() - succeededAt > MAX_SETTLEMENT_MS) {
    yield* call(deleteOperation, operation);
  } else if (!operation.succeededAt || !isUserInformed) {
    yield* call(saveOperation, {
      ...operation,
      isInFlight: false,
      isUserInformed: true,
      succeededAt,
    });
  }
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
  yield* call(removeAcknowledged, kind, operation);
  return true;
}

/** Shows an alert that an operation has succeeded. */
function* showSucceeded(
  kind: OperationKind,
  operation: PendingOperation,
  isRepeated = operation.isRepeated,
) {
  const described = yield* call(restoreDescription, operation);
  if (!(yield* select(isUnchanged, operation))) {
    return;
  }
  if (kind.onSuccess && !operation.succeededAt) {
    yield* call(kind.onSuccess, described);
  }
  const succeeded = {
    ...described,
    isInFlight: false,
    isUserInformed: false,
    isRepeated,
    succeededAt: operation.succeededAt ?? getTime(),
  };
  yield* call(saveOperation, succeeded);
  yield* call(refreshCredit);
  succeeded.closeForm?.();
  const text = isRepeated ? kind.repeatedText : undefined;
  const open = {
    text: translate(kind.getSucceededText?.(succeeded) ?? kind.openText),
    onPress: () => kind.open(succeeded, true),
  };
  yield* showStatusAlert(
    succeeded,
    {title: 'operation_succeeded', text, buttons: text ? [] : [open]},
    () => removeAcknowledged(kind, succeeded),
  );
}

/**
 * Asks the user to check whether an operation has succeeded, because it stayed unconfirmed for too long, and a
 * retry could now create a duplicate.
 */
const stopTracking = (operation: PendingOperation) =>
  showStatusAlert(operation, {title: 'operation_unconfirmed', text: 'change_unclear'});

const getBankButton = (operation: PendingOperation): AlertButton => ({
  text: translate('operation_open_bank'),
  onPress: () => storeReference.dispatch(returnToBank(operation)),
});

/**
 * Shows an alert that the outcome is unknown. Schedules refetches of the bootstrap payload, because each of
 * them triggers another check (see `watchUnconfirmed`). Set `canRetry` if the form is still open, and the user
 * can safely confirm it again.
 */
function* showUnconfirmed(
  kind: OperationKind,
  operation: PendingOperation,
  status: OperationStatus,
  canRetry = false,
) {
  yield* put(refetchLater(['bootstrap']));
  const retryText = canRetry ? 'operation_unconfirmed_retry' : 'operation_unconfirmed_wait';
  const open = {text: translate(kind.openText), onPress: () => kind.open(operation, false)};
  const alert: StatusAlert =
    status === 'awaitingBank'
      ? {
          title: 'operation_awaiting_bank',
          text: 'operation_awaiting_bank_description',
          buttons: [getBankButton(operation)],
        }
      : {
          title: 'operation_unconfirmed',
          text: kind.unconfirmedText ?? retryText,
          buttons: [open],
        };
  yield* showStatusAlert(operation, alert, () =>
    saveOperation({...operation, isUserInformed: true}),
  );
}

let slowToast: Toast | undefined;

/**
 * Shows that a request takes longer than usual. An alert would cover the result, which can appear at any
 * moment.
 */
function showSlowToast(operation: PendingOperation) {
  const title = translate('request_slow');
  const text = `${describeOperation(operation)}. ${translate('request_slow_description')}`;
  slowToast = {type: 'warning', title, text};
  showToast(slowToast);
}

const hideSlowToast = () => slowToast && hideToasts(slowToast);

/** Sends the request of an operation and returns the outcome. Throws if the operation has failed. */
export const runOperation = wrapInTask(function* <Result>(
  kind: OperationKind,
  {cardUuid, ...request}: NewOperation,
  send: SendRequest<Result>,
): SagaGenerator<OperationOutcome<Result>> {
  if (!watchedKinds.has(kind.name)) {
    throw new Error(
      `Run watchUnconfirmed for ${kind.name}, or a lost response is never followed up`,
    );
  }
  const earlier = yield* select(findPendingOperation, kind, request.id);
  if (earlier?.isInFlight) {
    showSlowToast(earlier);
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
  const slowTimer = setTimeout(() => {
    // Show no toast on another screen, where it would seem to be about something else. Show none if the
    // operation has changed either, because the user may have seen its outcome already.
    if (isInFront(screen) && isUnchanged(storeReference.getState(), operation)) {
      showSlowToast(operation);
    }
  }, SLOW_AFTER_MS);
  const updateAttempt = (changes: Partial<OperationAttempt>) => {
    attempt = {...attempt, ...changes};
    return {...operation, attempts: [...earlierAttempts, attempt]};
  };
  function* savePayment(payment: CardPayment) {
    // The back end has responded, so the request isn't slow any more. Now the user has to confirm the payment
    // with their bank.
    clearTimeout(slowTimer);
    hideSlowToast();
    // If the user has read meanwhile that an earlier attempt has succeeded, don't charge this card, too.
    if (!(yield* select(isUnchanged, operation))) {
      throw new NoResponseError();
    }
    operation = updateAttempt(payment);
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
    const isAttemptOver = isRejected && !attempt.clientSecret;
    const unconfirmed =
      isAttemptOver && earlier
        ? earlier
        : // Update `sentAt`, because `send` may have retried the request just now.
          {...updateAttempt({sentAt: getTime()}), isInFlight: false};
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
    if (isExpired(unconfirmed)) {
      yield* call(stopTracking, unconfirmed);
    } else {
      const canRetry = kind.isIdempotent && isInFront(screen);
      yield* call(showUnconfirmed, kind, unconfirmed, status, canRetry);
    }
    if (isRejected) {
      // The form shows why this attempt was rejected.
      throw error;
    }
    return {hasSucceeded: false};
  } finally {
    clearTimeout(slowTimer);
    hideSlowToast();
    // If the operation is still unchanged, this saga was cancelled.
    if (yield* select(isUnchanged, operation)) {
      yield* put(setPendingOperation({...operation, isInFlight: false}));
    }
  }
});

/** Warns the user that an earlier payment may still succeed. Returns whether they want to pay again. */
function* confirmSecondPayment(
  operation: PendingOperation,
  status: OperationStatus,
): SagaGenerator<boolean> {
  const isAwaitingBank = status === 'awaitingBank';
  const payAgain = {text: translate('operation_pay_again')};
  const pressed = yield* call(() =>
    untilAlertClosed(operation, {
      title: isAwaitingBank ? 'operation_awaiting_bank' : 'operation_unconfirmed',
      text: 'operation_pay_again_warning',
      buttons: isAwaitingBank ? [payAgain, getBankButton(operation)] : [payAgain],
    }),
  );
  pressed.onPress?.();
  return pressed === payAgain;
}

/** Informs the user that their second payment wasn't sent, because the open alert is only about the first one. */
function showNotSent({allowsDuplicate}: OperationKind, isRetry = false) {
  if (allowsDuplicate && !isRetry) {
    const title = translate('operation_payment_not_sent');
    showWarningToast({title, text: translate('operation_failed_retry')});
  }
}

/**
 * Whether the user may start another operation while this one is unconfirmed. If not, shows them the reason.
 */
function* canStartAnother(
  kind: OperationKind,
  operation: PendingOperation,
  status: OperationStatus,
): SagaGenerator<boolean> {
  const hasCardPayment = operation.attempts.some(({clientSecret}) => clientSecret);
  if (hasCardPayment || kind.allowsDuplicate) {
    if (!(yield* call(confirmSecondPayment, operation, status))) {
      return false;
    }
    const latest = yield* select(findPendingOperation, kind, operation.id);
    // The first payment may have succeeded while the alert was open. If so, the next alert says that.
    if (latest && (yield* call(checkStatus, kind, latest)) !== 'succeeded') {
      return true;
    }
    if (latest) {
      yield* call(showSucceeded, kind, latest);
    }
    showNotSent(kind);
    return false;
  }
  if (operation.isInFlight) {
    showSlowToast(operation);
    return false;
  }
  yield* call(showUnconfirmed, kind, operation, status);
  return false;
}

/**
 * Throws if the user has pressed the button long ago, because the app was in the background or an alert stayed open.
 * They have to look at the form again.
 */
export function requireRecentPress(pressedAt: number) {
  if (getTime() - pressedAt > MAX_PRESS_AGE_MS) {
    const title = translate('operation_payment_not_sent');
    throw new GenericError(undefined, {
      message: `${title}. ${translate('operation_failed_retry')}`,
    });
  }
}

interface RetriedOperation {
  id: string;
  /**
   * The card that the new request charges. If the earlier attempts have charged another card, the request
   * doesn't count as a retry.
   */
  cardUuid?: string;
}

/**
 * Whether the user may start an operation. First checks earlier operations with the same subject, and shows
 * their status. If one of them is still unconfirmed, the user can retry it, but usually not start a new one.
 * For a retry, pass the operation as `retried`.
 */
export function* canStartOperation(
  kind: OperationKind,
  subject: string,
  retried?: RetriedOperation,
): SagaGenerator<boolean> {
  yield* call(untilOperationsRestored);
  const earlier = (yield* select(getPendingOperations)).filter(
    operation => operation.kind === kind.name && operation.subject === subject,
  );
  for (const operation of earlier) {
    const isRetry =
      operation.id === retried?.id &&
      operation.attempts.every(({cardUuid}) => cardUuid === retried.cardUuid);
    const status = yield* call(checkStatus, kind, operation);
    if (!(yield* select(isUnchanged, operation))) {
      showNotSent(kind, isRetry);
      return false;
    }
    if (status === 'acknowledged' && !isRetry) {
      continue;
    }
    if (status === 'succeeded' || status === 'acknowledged') {
      yield* call(showSucceeded, kind, operation, isRetry || operation.isRepeated);
      showNotSent(kind, isRetry);
      return false;
    }
    if (status === 'failed') {
      yield* call(deleteOperation, operation);
      showWarningToast({
        title: translate('operation_failed'),
        text: describeOperation(operation),
      });
    } else if (isExpired(operation)) {
      yield* call(stopTracking, operation);
      showNotSent(kind, isRetry);
      return false;
    } else if (!isRetry && !(yield* call(canStartAnother, kind, operation, status))) {
      return false;
    }
  }
  return true;
}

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
  } else if (isExpired(operation)) {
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
