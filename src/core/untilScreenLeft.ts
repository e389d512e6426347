import {call, eventChannel, race, type SagaGenerator, take} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  isOpen,
  isRouteOpen,
  onNavigationChange,
  type RouteName,
} from '#/core/navigation';

const createNavigationChannel = () =>
  eventChannel<true>(emit => onNavigationChange(() => emit(true)));

/** Ends as soon as a navigation has made the condition false. */
function* untilFalse(condition: () => boolean): SagaGenerator<true> {
  const changes = yield* call(createNavigationChannel);
  try {
    do {
      yield* take(changes);
    } while (condition());
    return true;
  } finally {
    changes.close();
  }
}

/** Ends when the user leaves the current screen. */
export function* untilScreenLeft(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilFalse(() => isInFront(screen));
}

/**
 * Runs a request whose response opens the next screen. Returns undefined if the user leaves the current
 * screen in the meantime, so that the response doesn't take them away from where they are.
 */
export function* unlessLeft<Result>(
  work: () => SagaGenerator<Result>,
): SagaGenerator<Result | undefined> {
  const {result} = yield* race({result: call(work), hasLeft: call(untilScreenLeft)});
  return result as Result | undefined;
}

/** Like `untilScreenLeft`, but other screens may cover this one: it ends when the screen is closed. */
export function* untilScreenClosed(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilFalse(() => isOpen(screen));
}

/** Ends when no screen of this route is open any more, not even under others. */
export const untilRouteClosed = (routeName: RouteName): SagaGenerator<true> =>
  untilFalse(() => isRouteOpen(routeName));

/** Ends as soon as the current screen belongs to this route. */
export function* untilInFront(routeName: RouteName): SagaGenerator<void> {
  const isElsewhere = () => getCurrentScreen()?.name !== routeName;
  if (isElsewhere()) {
    yield* call(untilFalse, isElsewhere);
  }
}
