import {call, eventChannel, type SagaGenerator, take} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  isOpen,
  isRouteOpen,
  navigationRef,
  type RouteName,
} from '#/core/navigation';

const watchMoves = () =>
  eventChannel<true>(emit => navigationRef.addListener('state', () => emit(true)));

function* untilMoved(isStillThere: () => boolean): SagaGenerator<true> {
  const moves = yield* call(watchMoves);
  try {
    do {
      yield* take(moves);
    } while (isStillThere());
    return true;
  } finally {
    moves.close();
  }
}

/**
 * Ends when the user leaves the current screen. Race it with a request, so that the answer doesn't
 * open a screen after the user has gone back:
 *
 *     const {answer, hasLeft} = yield* race({answer: ..., hasLeft: call(screenIsLeft)});
 */
export function* screenIsLeft(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilMoved(() => isInFront(screen));
}

/** Like `screenIsLeft`, but other screens may cover this one: it ends when the screen is closed. */
export function* screenIsClosed(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilMoved(() => isOpen(screen));
}

/** The same for all screens of a route. */
export const routeIsClosed = (routeName: RouteName): SagaGenerator<true> =>
  untilMoved(() => isRouteOpen(routeName));

/** Ends as soon as a screen of this route is in front, wherever the person goes before. */
export function* untilInFront(routeName: RouteName): SagaGenerator<void> {
  const isElsewhere = () => getCurrentScreen()?.name !== routeName;
  if (isElsewhere()) {
    yield* call(untilMoved, isElsewhere);
  }
}
