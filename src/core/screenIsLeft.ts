import {call, eventChannel, type SagaGenerator, take} from '#/core/effects';
import {getCurrentScreen, navigationRef} from '#/core/navigation';

const watchMoves = () =>
  eventChannel<true>(emit => navigationRef.addListener('state', () => emit(true)));

/**
 * Ends when the person leaves the screen that they are on. In a race with a request, it keeps an
 * answer from pulling somebody forward who has gone back:
 *
 *     const {answer, hasLeft} = yield* race({answer: ..., hasLeft: call(screenIsLeft)});
 */
export function* screenIsLeft(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  const moves = yield* call(watchMoves);
  try {
    do {
      yield* take(moves);
    } while (getCurrentScreen()?.key === screen?.key);
    return true;
  } finally {
    moves.close();
  }
}
