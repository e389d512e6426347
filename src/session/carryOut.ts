import type {ApiError} from '#/api/errors';
import {handleApiError, toApiError} from '#/api/requests';
import {call, put, type SagaGenerator} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import {type BusyMark, whileMarked} from '#/core/whileMarked';
import {whileAwaited} from './whileAwaited';

interface Order {
  mark: BusyMark;
  /** What an alert says it is about, once the person has left the screen where they asked for it. */
  about?: string;
  /** Sets the message on that screen that says why it failed. Without it, an alert does. */
  setMessage?: (message: string) => {type: string};
  /** Takes the place of `setMessage` where there is more to tell, or to do. */
  tellHere?: (failure: ApiError) => unknown;
  /** Ends when nobody waits for it any more: see `whileAwaited`. Without it, the mark stays to the end. */
  hasLeft?: () => Generator;
}

/** Does what the person has asked for on the screen in front, and tells if it fails: there, or in an alert. */
export function carryOut(
  {about, hasLeft, mark, setMessage, tellHere}: Order,
  work: (screen: ReturnType<typeof getCurrentScreen>) => Generator,
): SagaGenerator<boolean> {
  const screen = getCurrentScreen();
  const begin = () => work(screen);
  function* tellFailure(error: unknown) {
    const failure = toApiError(error);
    if (!isInFront(screen)) {
      handleApiError(failure, about);
    } else if (tellHere) {
      yield* call(tellHere, failure);
    } else if (setMessage) {
      yield* put(setMessage(failure.getMessage()));
    } else {
      handleApiError(failure);
    }
  }
  return hasLeft
    ? whileAwaited(mark, begin, tellFailure, hasLeft)
    : whileMarked(mark, begin, tellFailure);
}
