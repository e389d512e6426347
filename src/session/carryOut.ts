import {type ApiError, isBlockingActionRequired} from '#/api/errors';
import {handleApiError, toApiError} from '#/api/requests';
import {call, join, put, race, type SagaGenerator, spawn} from '#/core/effects';
import {getCurrentScreen, isInFront, type Screen} from '#/core/navigation';
import {type LoadingFlag, withLoadingFlag} from '#/core/withLoadingFlag';
import {duringSession} from './duringSession';
import {showInterstitialScreen} from './transaction-blocking/saga';

interface FailureOptions {
  /** Whether the user is still on the screen where they started the action. */
  isThere: () => boolean;
  /**
   * Sets the error message of the screen where the action was started. Without it, an alert shows the error.
   */
  setMessage?: (message: string) => {type: string};
  /** Handles the failure instead of `setMessage`, if a message isn't enough. */
  onFailure?: (failure: ApiError) => unknown;
}

/** Shows why an action failed: on its screen, or in an alert if the user has left it. */
export function* showFailureOrAlert(
  {isThere, setMessage, onFailure}: FailureOptions,
  error: unknown,
) {
  const failure = toApiError(error);
  if (isThere() && isBlockingActionRequired(failure) && (yield* call(showInterstitialScreen))) {
    return;
  }
  if (isThere() && onFailure) {
    yield* call(onFailure, failure);
  } else if (isThere() && setMessage) {
    yield* put(setMessage(failure.getMessage()));
  } else {
    handleApiError(failure);
  }
}

interface ActionOptions extends Partial<FailureOptions> {
  loadingFlag: LoadingFlag;
  /**
   * Waits until the user leaves, for example with `untilScreenLeft`. After that, the loading flag is cleared
   * and the action continues in the background. Without `hasLeft`, the flag stays set until the action has
   * ended.
   */
  hasLeft?: () => Generator;
}

/**
 * Runs an action that the user has started on the current screen, and shows an error if it fails. Returns
 * false if it has failed, or if the user has left before it ended.
 */
export function* carryOut(
  {hasLeft, loadingFlag, ...failureOptions}: ActionOptions,
  action: (screen: Screen) => Generator,
): SagaGenerator<boolean> {
  const screen = getCurrentScreen();
  const run = () => action(screen);
  const showFailure = (error: unknown) =>
    showFailureOrAlert({isThere: () => isInFront(screen), ...failureOptions}, error);
  if (!hasLeft) {
    return yield* withLoadingFlag(loadingFlag, run, showFailure);
  }
  let isDone = false;
  yield* withLoadingFlag(loadingFlag, function* () {
    const task = yield* spawn(function* () {
      try {
        yield* duringSession(run);
        isDone = true;
      } catch (error) {
        yield* call(showFailure, error);
      }
    });
    yield* race([join(task), call(hasLeft)]);
  });
  return isDone;
}
