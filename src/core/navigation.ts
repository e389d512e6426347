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

/** The navigator that is on screen. It is not ready while another view replaces it, such as the PIN lock. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

const changeListeners = new Set<() => void>();

// After a login, for example, a new navigator replaces this one. React Navigation passes on only the
// listeners that were added before the first navigator, so this listener calls all others.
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
 * Opens a route, or returns to it, without reporting a screen view. Call it just before opening another
 * screen, to set where that screen's back button leads.
 */
export function layUnderneath(routeName: RouteName, params?: object) {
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
 * Closes a submitted form, so that the user can't go back to it. If the form is the current screen, this
 * opens Home. Otherwise it is removed from the stack, and the current screen stays.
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

/** Replaces the current screen, so that the user can't go back to it. */
export function replaceScreen(routeName: RouteName) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(StackActions.replace(routeName));
    reportNavigation(routeName);
  }
}

/** Whether the component can open a route. If not, hide the button for it. */
export function useHasRoute(routeName: string): boolean {
  let navigator: NavigationProp<Record<string, undefined>> | undefined = useNavigation();
  while (navigator && !navigator.getState().routeNames.includes(routeName)) {
    navigator = navigator.getParent();
  }
  return Boolean(navigator);
}

/** The current screen. Its `key` is unique, so two screens with the same name can be told apart. */
export const getCurrentScreen = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

export type Screen = ReturnType<typeof getCurrentScreen>;

/** The title in the header of the current screen. */
export const getHeaderTitle = (): string | undefined =>
  navigationRef.isReady()
    ? (navigationRef.getCurrentOptions() as {title?: string} | undefined)?.title
    : undefined;

/** Whether the user is still on a screen that `getCurrentScreen` returned earlier. */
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
/** After a login, the navigator may wait up to five seconds for the bootstrap payload. */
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

/** Goes back one screen. Returns false if there is none. */
export function navigateBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) {
    navigationRef.goBack();
  }
  return canGoBack;
}

/** Goes back from a screen, unless the user has already left it. */
export function goBackFrom(screen: Screen) {
  if (isInFront(screen)) {
    navigateBack();
  }
}
