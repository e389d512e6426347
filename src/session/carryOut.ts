import {type ApiError, isBlockingActionRequired} from '#/api/errors';
import {handleApiError, toApiError} from '#/api/requests';
import {call, join, put, race, type SagaGenerator, spawn} from '#/core/effects';
import {getCurrentScreen, getHeaderTitle, isInFront, type Screen} from '#/core/navigation';
import {type LoadingFlag, withLoadingFlag} from '#/core/withLoadingFlag';
import {duringSession} from './duringSession';
import {showTransactionBlockingActionInterstitialScreen} from './transaction-blocking/actions';

interface Listener {
  /** Whether the person still looks at what they have asked for. */
  isThere: () => boolean;
  /** Sets the message there that says why it failed. Without it, an alert does. */
  setMessage?: (message: string) => {type: string};
  /** Takes the place of `setMessage` where there is more to tell, or to do. */
  onFailure?: (failure: ApiError) => unknown;
  /** What an alert says it is about, once they have left, if not the title of their screen. */
  about?: string;
}

/** Tells why something failed where the person has asked for it, or else in an alert. */
export function* showFailureOrAlert(
  {about, isThere, setMessage, onFailure}: Listener,
  error: unknown,
) {
  const failure = toApiError(error);
  if (!isThere()) {
    handleApiError(failure, about);
  } else if (isBlockingActionRequired(failure)) {
    yield* put(showTransactionBlockingActionInterstitialScreen());
  } else if (onFailure) {
    yield* call(onFailure, failure);
  } else if (setMessage) {
    yield* put(setMessage(failure.getMessage()));
  } else {
    handleApiError(failure);
  }
}

interface Order extends Partial<Listener> {
  loadingFlag: LoadingFlag;
  /**
   * Ends when nobody waits for it any more. The work then comes to its end behind them, and the same can
   * be asked for anew. Without it, the mark stays to the end.
   */
  hasLeft?: () => Generator;
}

/**
 * Does what the person has asked for on the screen in front, and tells if it fails: there, or in an alert.
 * False if it has failed, or isn't done by the time they leave.
 */
export function* carryOut(
  {about = getHeaderTitle(), hasLeft, loadingFlag, ...listener}: Order,
  work: (screen: Screen) => Generator,
): SagaGenerator<boolean> {
  const screen = getCurrentScreen();
  const begin = () => work(screen);
  const tell = (error: unknown) =>
    showFailureOrAlert({about, isThere: () => isInFront(screen), ...listener}, error);
  if (!hasLeft) {
    return yield* withLoadingFlag(loadingFlag, begin, tell);
  }
  let isDone = false;
  yield* withLoadingFlag(loadingFlag, function* () {
    const task = yield* spawn(function* () {
      try {
        yield* duringSession(begin);
        isDone = true;
      } catch (error) {
        yield* call(tell, error);
      }
    });
    yield* race([join(task), call(hasLeft)]);
  });
  return isDone;
}
