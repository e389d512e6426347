import {getTime} from '#/core/backEndTime';
import {call, select, spawn} from '#/core/effects';
import {showWarningToast} from '#/core/toasts';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {type AlertButton, showAlert} from '#/platform/showAlert';
import {duringSession} from '#/session/duringSession';
import {refreshCredit} from '../refreshCredit';
import type {OperationKind, PendingOperation} from './operations';
import {deleteOperation, isUnchanged, saveOperation} from './pendingOperations';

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
export const untilAlertClosed = (
  operation: PendingOperation,
  {title, text, buttons = []}: StatusAlert,
) =>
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
export function* showStatusAlert(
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

/** Shows an alert that an operation has succeeded. */
export function* showSucceeded(kind: OperationKind, operation: PendingOperation) {
  if (kind.onSuccess && !operation.succeededAt) {
    yield* call(kind.onSuccess, operation);
  }
  const succeeded = {
    ...operation,
    isInFlight: false,
    succeededAt: operation.succeededAt ?? getTime(),
  };
  yield* call(saveOperation, succeeded);
  yield* call(refreshCredit);
  succeeded.closeForm?.();
  const text = operation.isRepeated ? kind.repeatedText : undefined;
  const open = {
    text: translate(kind.succeededText ?? kind.openText),
    onPress: () => kind.open(succeeded, true),
  };
  yield* showStatusAlert(succeeded, {
    title: 'operation_succeeded',
    text,
    buttons: text ? [] : [open],
  });
}

const getOpenButton = (kind: OperationKind, operation: PendingOperation): AlertButton => ({
  text: translate(kind.openText),
  onPress: () => kind.open(operation, false),
});

/**
 * Asks the user to check whether an operation has succeeded, because the app can't find out any more, and a retry
 * could create a duplicate.
 */
export const stopTracking = (kind: OperationKind, operation: PendingOperation) =>
  showStatusAlert(operation, {
    title: 'operation_unconfirmed',
    text: 'change_unclear',
    buttons: [getOpenButton(kind, operation)],
  });

/**
 * Whether the user may pay again while the outcome is unknown, because the bank may be waiting for an approval that
 * never comes.
 */
export const canPayAgain = ({allowsDuplicate}: OperationKind, {attempts}: PendingOperation) =>
  allowsDuplicate || attempts.some(({clientSecret}) => clientSecret);

/**
 * Shows an alert that the outcome is unknown. Set `canRetry` if the form is still open, and the user can safely
 * confirm it again.
 */
export function* showUnconfirmed(
  kind: OperationKind,
  operation: PendingOperation,
  canRetry = false,
) {
  const waitText = canPayAgain(kind, operation)
    ? 'operation_pay_again_warning'
    : 'operation_unconfirmed_wait';
  const retryText = canRetry ? 'operation_unconfirmed_retry' : waitText;
  const alert: StatusAlert = {
    title: 'operation_unconfirmed',
    text: kind.unconfirmedText ?? retryText,
    buttons: [getOpenButton(kind, operation)],
  };
  yield* showStatusAlert(operation, alert, () =>
    saveOperation({...operation, isUserInformed: true}),
  );
}

/** Shows that the request of an operation is still in flight. An alert would cover its result. */
export const showInFlight = (operation: PendingOperation) =>
  showWarningToast({
    title: translate('operation_unconfirmed'),
    text: describeOperation(operation),
  });
