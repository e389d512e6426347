import {apiSaga, getErrorMessage, reportUnlessApiError} from '#/api/requests';
import * as api from '#/api/transactionBlocking';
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
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import * as actions from './actions';
import type {TransactionBlockingActionState} from './reducer';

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
}: ReturnType<typeof actions.sendTransactionBlockingActionVerificationCode>) {
  yield* put(actions.setTransactionBlockingActionErrorMessage(''));
  try {
    yield* apiSaga(api.sendTransactionBlockingActionVerificationCode, uuid);
  } catch (error) {
    yield* put(actions.setTransactionBlockingActionErrorMessage(getErrorMessage(error)));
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
        yield* apiSaga(
          api.verifyTransactionBlockingActionVerificationCode,
          transactionBlockingActionUuid,
          code,
        );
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
