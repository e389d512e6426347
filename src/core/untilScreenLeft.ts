import {call, eventChannel, race, type SagaGenerator, take} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  isOpen,
  isRouteOpen,
  onNavigationChange,
  type RouteName,
} from '#/core/navigation';

const watchMoves = () => eventChannel<true>(emit => onNavigationChange(() => emit(true)));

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

/** Ends when the user leaves the current screen. */
export function* untilScreenLeft(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilMoved(() => isInFront(screen));
}

/**
 * Asks for something that leads on from the current screen. Gives nothing if the user has left that in
 * the meantime, so that the answer doesn't open a screen after they have gone back.
 */
export function* unlessLeft<Answer>(
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Answer | undefined> {
  const {answer} = yield* race({answer: call(ask), hasLeft: call(untilScreenLeft)});
  return answer as Answer | undefined;
}

/** Like `untilScreenLeft`, but other screens may cover this one: it ends when the screen is closed. */
export function* untilScreenClosed(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilMoved(() => isOpen(screen));
}

/** The same for all screens of a route. */
export const untilRouteClosed = (routeName: RouteName): SagaGenerator<true> =>
  untilMoved(() => isRouteOpen(routeName));

/** Ends as soon as a screen of this route is in front, wherever the person goes before. */
export function* untilInFront(routeName: RouteName): SagaGenerator<void> {
  const isElsewhere = () => getCurrentScreen()?.name !== routeName;
  if (isElsewhere()) {
    yield* call(untilMoved, isElsewhere);
  }
}
