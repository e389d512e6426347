import {CommonActions, createNavigationContainerRef, StackActions} from '@react-navigation/native';
import {loggableParams} from '#/core/loggableParams';
import {analytics} from '#/platform/analytics';

/**
 * The parameters of every route. Each feature adds those of its own routes:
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

/** The visible navigator. `isReady()` returns false while another view replaces it, such as the PIN lock. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

const changeListeners = new Set<() => void>();

// React Navigation only keeps listeners for later navigators if they were added before the first one. So add
// a single listener now, which calls all those that are added later.
navigationRef.addListener('state', () => {
  for (const listener of [...changeListeners]) {
    listener();
  }
});

/**
 * Calls the listener whenever the open screens may have changed. Returns a function that removes the
 * listener.
 */
export function onNavigationChange(listener: () => void) {
  changeListeners.add(listener);
  return () => changeListeners.delete(listener);
}

/** Opens a route. Returns false if no navigator is on screen. */
export function navigate<Name extends RouteName>(target: Target<Name>): boolean {
  return navigateByName(target.routeName, target.params);
}

/** Opens a route whose name comes from a link or the back end. An unknown name has no effect. */
export function navigateByName(routeName: string, params?: object): boolean {
  if (!navigationRef.isReady()) {
    return false;
  }
  navigationRef.navigate(routeName, params, {pop: true});
  reportNavigation(routeName, params);
  return true;
}

const reportNavigation = (name: string, params?: object) =>
  analytics.logEvent('navigate', {
    name,
    ...(params && {params: JSON.stringify(loggableParams(params))}),
  });

/** Opens a route on top of the current screen, even if the same route is already open further down. */
export function openOnTop<Name extends RouteName>({routeName, params}: Target<Name>) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(StackActions.push(routeName, params));
    reportNavigation(routeName, params);
  }
}

/**
 * Call this just before opening another screen, so that going back from there leads to `routeName`. Unlike
 * `navigate`, doesn't report a screen view.
 */
export function openBelowNextScreen(routeName: RouteName, params?: object) {
  if (navigationRef.isReady()) {
    navigationRef.navigate(routeName as string, params, {pop: true});
  }
}

/** Closes the current screen and opens a route, so that the user can't go back to the closed screen. */
export function leaveFor(routeName: string, params?: object) {
  navigateBack();
  navigateByName(routeName, params);
}

/**
 * Closes a submitted form, so that the user can't go back to it. If the form is the current screen, the home
 * screen opens. Otherwise, the current screen stays open.
 */
export function closeForm(form?: {key: string}) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (isInFront(form)) {
    openBelowNextScreen('Home');
  } else if (state && isOpen(form)) {
    const routes = state.routes.filter(({key}) => key !== form?.key);
    const withoutForm = CommonActions.reset({...state, routes, index: routes.length - 1});
    navigationRef.dispatch({...withoutForm, target: state.key});
  }
}

/** Replaces the current screen, so that the user can't go back to it. */
export function replaceScreen(routeName: RouteName) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(StackActions.replace(routeName));
    reportNavigation(routeName);
  }
}

/** The current screen. Its `key` is unique, so two screens with the same name can be told apart. */
export const getCurrentScreen = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

export type Screen = ReturnType<typeof getCurrentScreen>;

/** Whether `screen` is the current screen. */
export const isInFront = (screen?: {key: string}): boolean =>
  getCurrentScreen()?.key === screen?.key;

const getOpenRoutes = () => (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

/** Whether a screen is still open, even if others cover it. */
export const isOpen = (screen?: {key: string}): boolean =>
  getOpenRoutes().some(({key}) => key === screen?.key);

/** Whether any screen of a route is open, even if others cover it. */
export const isRouteOpen = (routeName: RouteName): boolean =>
  getOpenRoutes().some(({name}) => name === routeName);

const MAX_RETRIES = 3;
const RETRY_PAUSE_MS = 100;

/**
 * Opens a route as soon as a navigator is on screen, or gives up after three retries. Calls `onDone` in both
 * cases. Nothing uses this function yet: the app calls `waitForNavigator` instead.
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
const NAVIGATOR_WAIT_MS = 6000;

/**
 * Waits until a navigator is on screen, for at most six seconds. If a new navigator is about to replace the
 * current one, pass the current one as `leaving`.
 */
export async function waitForNavigator(leaving: unknown = null): Promise<void> {
  for (let waited = 0; waited < NAVIGATOR_WAIT_MS; waited += NAVIGATOR_POLL_MS) {
    if (navigationRef.isReady() && navigationRef.current !== leaving) {
      return;
    }
    await new Promise(resolve => setTimeout(resolve, NAVIGATOR_POLL_MS));
  }
}

/** Goes back one screen. Returns false if there is no previous screen. */
export function navigateBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) {
    navigationRef.goBack();
  }
  return canGoBack;
}

/** Goes back from `screen`, unless the user has already left it. */
export function goBackFrom(screen: Screen) {
  if (isInFront(screen)) {
    navigateBack();
  }
}
