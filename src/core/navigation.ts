import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import {loggableParams} from '#/core/loggableParams';
import {analytics} from '#/platform/analytics';

/**
 * The parameters of every route. Each feature adds its own where its routes stand:
 *
 *     declare module '#/core/navigation' {
 *       interface RouteParams {LoanDetails: {loanUuid: string}}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;

type Target<Name extends RouteName> = Name extends RouteName
  ? undefined extends RouteParams[Name]
    ? {routeName: Name; params?: RouteParams[Name]}
    : {routeName: Name; params: RouteParams[Name]}
  : never;

/** The navigator that is on screen. It is not ready while a gate or the lock screen is up. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

const changeListeners = new Set<() => void>();

// A gate or a login replaces the navigator, and React Navigation passes on to the new one only the
// listeners that were added before the first navigator. So this one serves all others.
navigationRef.addListener('state', () => {
  for (const listener of [...changeListeners]) {
    listener();
  }
});

/** Calls the listener whenever the open screens may have changed. Returns a function that removes it. */
export function onNavigationChange(listener: () => void) {
  changeListeners.add(listener);
  return () => changeListeners.delete(listener);
}

/** Opens a route by its name. False while no navigator is on screen. */
export function navigate<Name extends RouteName>(target: Target<Name>): boolean {
  return navigateByName(target.routeName, target.params);
}

/**
 * Opens a route whose name comes from outside: a link, or the back end. A name that no navigator
 * holds changes nothing on screen.
 */
export function navigateByName(routeName: string, params?: object): boolean {
  if (!navigationRef.isReady()) {
    return false;
  }
  navigationRef.navigate(routeName, params, {pop: true});
  reportVisit(routeName, params);
  return true;
}

const reportVisit = (name: string, params?: object) =>
  analytics.logEvent('navigate', {
    name,
    ...(params && {params: JSON.stringify(loggableParams(params))}),
  });

/** Opens a route on top of the screen in front, also where another screen of it lies further down. */
export function openOnTop<Name extends RouteName>({routeName, params}: Target<Name>) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(StackActions.push(routeName, params));
    reportVisit(routeName, params);
  }
}

/**
 * Opens a route, or returns to it, just before another opens on top of it: going back leads there then.
 * Nobody has visited it yet, so it isn't reported.
 */
export function layUnderneath(routeName: RouteName, params?: object) {
  if (navigationRef.isReady()) {
    navigationRef.navigate(routeName as string, params, {pop: true});
  }
}

/** Opens a route, or returns to it, and closes the screen in front: nobody comes back to that one. */
export function leaveFor(routeName: string, params?: object) {
  navigateBack();
  navigateByName(routeName, params);
}

/**
 * Closes a form whose work is done: nobody comes back to it. Who is still there finds themselves at
 * home, and who has gone on from there stays where they are.
 */
export function closeForm(form?: {key: string}) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (isInFront(form)) {
    layUnderneath('Home');
  } else if (state && isOpen(form)) {
    const routes = state.routes.filter(({key}) => key !== form?.key);
    const withoutForm = CommonActions.reset({...state, routes, index: routes.length - 1});
    navigationRef.dispatch({...withoutForm, target: state.key});
  }
}

/** Replaces the screen in front, so that the user can't go back to it. */
export function replaceScreen(routeName: RouteName) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(StackActions.replace(routeName));
    reportVisit(routeName);
  }
}

/** Whether one of the navigators around the component holds a route: if not, no button leads there. */
export function useHasRoute(routeName: string): boolean {
  let navigator: NavigationProp<Record<string, undefined>> | undefined = useNavigation();
  while (navigator && !navigator.getState().routeNames.includes(routeName)) {
    navigator = navigator.getParent();
  }
  return Boolean(navigator);
}

/** The screen in front. Its `key` changes when the person has left it, even for one of the same name. */
export const getCurrentScreen = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

export type Screen = ReturnType<typeof getCurrentScreen>;

/** What the header of the screen in front says. */
export const getHeaderTitle = (): string | undefined =>
  navigationRef.isReady()
    ? (navigationRef.getCurrentOptions() as {title?: string} | undefined)?.title
    : undefined;

/** Whether the person is still on the screen that `getCurrentScreen` gave before. */
export const isInFront = (screen?: {key: string}): boolean =>
  getCurrentScreen()?.key === screen?.key;

const getOpenRoutes = () => (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

/** Whether a screen is still there, in front or under others. */
export const isOpen = (screen?: {key: string}): boolean =>
  getOpenRoutes().some(({key}) => key === screen?.key);

/** The same for any screen of a route. */
export const isRouteOpen = (routeName: RouteName): boolean =>
  getOpenRoutes().some(({name}) => name === routeName);

const MAX_RETRIES = 3;
const RETRY_PAUSE_MS = 100;

/**
 * Opens a route as soon as a navigator is on screen. `onDone` is called once, in any case. Nothing uses
 * this function yet: the app calls `waitForNavigator` instead.
 */
export function navigateWithRetries<Name extends RouteName>(
  target: Target<Name>,
  attempt: number,
  onDone: () => void,
) {
  if (navigate(target)) {
    onDone();
  } else if (attempt < MAX_RETRIES) {
    setTimeout(() => navigateWithRetries(target, attempt + 1, onDone), RETRY_PAUSE_MS);
  } else {
    console.error('Navigation not ready after 3 retries');
    onDone();
  }
}

const NAVIGATOR_POLL_MS = 50;
/** After signing in, the screens may wait for the payload for five seconds. */
const NAVIGATOR_WAIT_MS = 6000;

/**
 * Waits a while until a navigator other than `leaving` is on screen. Use it after a change in the
 * store that switches to another navigator.
 */
export async function waitForNavigator(leaving: unknown = null): Promise<void> {
  for (let waited = 0; waited < NAVIGATOR_WAIT_MS; waited += NAVIGATOR_POLL_MS) {
    if (navigationRef.isReady() && navigationRef.current !== leaving) {
      return;
    }
    await new Promise(resolve => setTimeout(resolve, NAVIGATOR_POLL_MS));
  }
}

/** Goes back one step. False where there is none. */
export function navigateBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) {
    navigationRef.goBack();
  }
  return canGoBack;
}

/** Goes back from a screen that has served its purpose, unless the person has left it. */
export function goBackFrom(screen: Screen) {
  if (isInFront(screen)) {
    navigateBack();
  }
}
