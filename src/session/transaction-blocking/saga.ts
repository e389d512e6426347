import {SHORT_TIMEOUT_MS} from '#/api/client';
import {ApiError} from '#/api/errors';
import {apiSaga, getErrorMessage, reportUnlessApiError} from '#/api/requests';
import * as api from '#/api/transactionBlocking';
import {withTimeout} from '#/api/withTimeout';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showToastUntilScreenLeft, unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import type {TransactionBlockingActionState} from './reducer';

const HTTP_NOT_FOUND = 404;

const getState = ({transactionBlockingAction}: RootState) => transactionBlockingAction;

const isCooldownActive = ({cooldownRemaining}: TransactionBlockingActionState) =>
  (cooldownRemaining ?? 0) > 0;

/**
 * Fetches what the user has to do before another loan. Returns undefined if that is nothing, if the request
 * fails, or if the user has left the screen.
 */
function* fetchActiveAction(): SagaGenerator<TransactionBlockingActionState | undefined> {
  try {
    const action = yield* unlessLeft(() => apiSaga(api.getActiveTransactionBlockingAction));
    if (action) {
      yield* put(actions.setTransactionBlockingActionState(action));
      return yield* select(getState);
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

const showCodeScreen = ({action}: TransactionBlockingActionState): boolean =>
  Boolean(action) && navigate({routeName: 'TransactionBlockingActionVerificationCodeScreen'});

/**
 * Shows what the user has to do before another loan: enter a code, or wait. Returns false if the app can't show
 * that. The caller then has to show why the loan was rejected.
 */
export function* showInterstitialScreen(): SagaGenerator<boolean> {
  const state = yield* call(fetchActiveAction);
  if (state && isCooldownActive(state)) {
    yield* put(actions.setTransactionBlockingActionShowCooldownScreen(true));
    return true;
  }
  return state !== undefined && showCodeScreen(state);
}

function* showVerificationCodeInterstitialScreen() {
  const state = yield* call(fetchActiveAction);
  if (state && !isCooldownActive(state)) {
    showCodeScreen(state);
  }
}

function* sendVerificationCode({
  payload: uuid,
  meta,
}: ReturnType<typeof actions.sendTransactionBlockingActionVerificationCode>) {
  const screen = getCurrentScreen();
  yield* put(actions.setTransactionBlockingActionErrorMessage(''));
  try {
    yield* apiSaga(api.sendTransactionBlockingActionVerificationCode, uuid);
    if (meta.isAnother && isInFront(screen)) {
      const title = translate('transaction_blocking_action_code_sent');
      yield* showToastUntilScreenLeft({type: 'success', title});
    }
  } catch (error) {
    yield* put(actions.setTransactionBlockingActionErrorMessage(getErrorMessage(error)));
  }
}

/** Whether the back end has responded that the user doesn't have to do anything before another loan. */
function* isNothingRequired(): SagaGenerator<boolean> {
  try {
    yield* apiSaga(api.getActiveTransactionBlockingAction);
    return false;
  } catch (error) {
    return error instanceof ApiError && error.response?.status === HTTP_NOT_FOUND;
  }
}

function* confirmCode(uuid: string, code: string) {
  try {
    yield* withTimeout(SHORT_TIMEOUT_MS, () =>
      apiSaga(api.verifyTransactionBlockingActionVerificationCode, uuid, code),
    );
  } catch (error) {
    // The back end may have accepted the code, although the response was lost.
    if (!(yield* call(isNothingRequired))) {
      throw error;
    }
  }
}

function* verifyCode({
  payload: {transactionBlockingActionUuid, code},
}: ReturnType<typeof actions.verifyTransactionBlockingActionVerificationCode>) {
  yield* withLoadingFlag(
    actions.setTransactionBlockingActionLoading,
    function* () {
      yield* put(actions.setTransactionBlockingActionErrorMessage(''));
      yield* unlessLeft(function* () {
        yield* call(confirmCode, transactionBlockingActionUuid, code);
        yield* put(actions.setTransactionBlockingActionVerificationSucceeded(true));
      });
    },
    error => put(actions.setTransactionBlockingActionErrorMessage(getErrorMessage(error))),
  );
}

export function* transactionBlockingActionSaga() {
  yield* all([
    takeEvery(actions.showTransactionBlockingActionInterstitialScreen, showInterstitialScreen),
    takeLatest(
      actions.showTransactionBlockingActionVerificationCodeInterstitialScreen,
      showVerificationCodeInterstitialScreen,
    ),
    takeEvery(actions.sendTransactionBlockingActionVerificationCode, sendVerificationCode),
    takeLeading(actions.verifyTransactionBlockingActionVerificationCode, verifyCode),
  ]);
}
