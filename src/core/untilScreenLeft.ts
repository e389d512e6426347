import {call, eventChannel, race, type SagaGenerator, take} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  isOpen,
  isRouteOpen,
  onNavigationChange,
  type RouteName,
  waitForNavigator,
} from '#/core/navigation';
import {hideToasts, showToast, type Toast} from '#/core/toasts';

const createNavigationChannel = () =>
  eventChannel<true>(emit => onNavigationChange(() => emit(true)));

/** Checks the condition after each navigation, and returns as soon as it is false. */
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

/** Waits until the user leaves the current screen. */
export function* untilScreenLeft(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilFalse(() => isInFront(screen));
}

/**
 * Shows a toast that is only about the current screen. It closes when the user leaves the screen, because it
 * could cover a button on the next one.
 */
export function* showToastUntilScreenLeft(toast: Toast): SagaGenerator<void> {
  showToast(toast);
  yield* call(untilScreenLeft);
  hideToasts(toast);
}

/**
 * Runs a request whose response opens the next screen. If the user leaves the current screen first, cancels
 * the request and returns undefined.
 */
export function* unlessLeft<Result>(
  work: () => SagaGenerator<Result>,
): SagaGenerator<Result | undefined> {
  const {result} = yield* race({result: call(work), hasLeft: call(untilScreenLeft)});
  return result as Result | undefined;
}

/** Waits until the current screen is closed. Until then, other screens may cover it. */
export function* untilScreenClosed(): SagaGenerator<true> {
  const screen = getCurrentScreen();
  return yield* untilFalse(() => isOpen(screen));
}

/** Waits until all screens of a route are closed, including covered ones. */
export const untilRouteClosed = (routeName: RouteName): SagaGenerator<true> =>
  untilFalse(() => isRouteOpen(routeName));

/** Waits until the current screen belongs to this route. */
export function* untilInFront(routeName: RouteName): SagaGenerator<void> {
  yield* call(waitForNavigator);
  const isElsewhere = () => getCurrentScreen()?.name !== routeName;
  if (isElsewhere()) {
    yield* call(untilFalse, isElsewhere);
  }
}
