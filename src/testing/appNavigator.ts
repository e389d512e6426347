import {navigationRef} from '#/core/navigation';

let screenCount = 0;
const listeners = new Set<() => void>();

function notifyListeners() {
  for (const listener of [...listeners]) {
    listener();
  }
}

interface StackAction {
  type: string;
  payload?: {name?: string; params?: object};
}

const findNestedNavigator = (screenName: string): string | undefined =>
  Object.keys(appNavigator.nestedScreens).find(route =>
    appNavigator.nestedScreens[route]?.includes(screenName),
  );

/** A fake navigator for tests of sagas. Only one screen is open at a time, unless it is in a nested navigator. */
export const appNavigator = {
  screenName: '',
  /** Like in the real navigator, a screen that is opened again has another key. */
  key: '',
  params: undefined as object | undefined,
  /** The screens of nested navigators, by the route that contains them. */
  nestedScreens: {} as Record<string, string[]>,
  /** The screen below the nested navigator. */
  screenBelow: '',
  /** The screens that the app has opened, in order. */
  opened: [] as string[],

  /** Installs the fake navigator, and opens the screen. */
  open(screenName: string) {
    appNavigator.opened = [];
    listeners.clear();
    appNavigator.goTo(screenName);
    const getScreen = () => {
      const {key, params, screenName: name} = appNavigator;
      return {key, name, params};
    };
    navigationRef.current = {
      addListener: (_: string, listener: () => void) => listeners.add(listener),
    } as never;
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(false);
    jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(getScreen);
    jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => {
      const name = findNestedNavigator(appNavigator.screenName);
      const routes = name
        ? [appNavigator.screenBelow, name].map(route => ({key: route, name: route}))
        : [getScreen()];
      return {routes} as never;
    });
    const show = (name: string, params?: object) => {
      appNavigator.opened.push(name);
      appNavigator.setScreen(name, params);
      // The real navigator notifies its listeners after the screen has rendered.
      queueMicrotask(notifyListeners);
    };
    const navigate = (name: string, params?: {screen?: string; params?: object}) =>
      appNavigator.nestedScreens[name] && params?.screen
        ? show(params.screen, params.params)
        : show(name, params);
    jest.spyOn(navigationRef, 'navigate').mockImplementation(navigate as never);
    // For example, `openOnTop` and `closeRoute` dispatch such actions.
    jest.spyOn(navigationRef, 'dispatch').mockImplementation((({type, payload}: StackAction) => {
      if (type === 'POP') {
        show(appNavigator.screenBelow);
      } else if (payload?.name) {
        navigate(payload.name, payload.params);
      }
    }) as never);
  },

  /** Replaces the current screen, without notifying the listeners. */
  setScreen(screenName: string, params?: object) {
    if (!findNestedNavigator(appNavigator.screenName)) {
      appNavigator.screenBelow = appNavigator.screenName;
    }
    if (appNavigator.screenName !== screenName) {
      screenCount += 1;
      appNavigator.key = `${screenName} ${screenCount}`;
    }
    Object.assign(appNavigator, {screenName, params});
  },

  /** Simulates that the user opens another screen. */
  goTo(screenName: string, params?: object) {
    appNavigator.setScreen(screenName, params);
    notifyListeners();
  },
};
