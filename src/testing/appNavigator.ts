import {navigationRef} from '#/core/navigation';

interface OpeningAction {
  payload?: {name?: string; params?: object};
}

const listeners = new Set<() => void>();

function notifyListeners() {
  for (const listener of [...listeners]) {
    listener();
  }
}

/** How many screens were opened. If the user leaves a screen and returns, a new one opens, with another key. */
let openCount = 0;

function showScreen(screenName: string, params?: object) {
  openCount += screenName === appNavigator.screenName ? 0 : 1;
  Object.assign(appNavigator, {screenName, params});
}

/** A fake navigator for tests of sagas. Only one screen is open at a time. */
export const appNavigator = {
  screenName: '',
  params: undefined as object | undefined,
  /** The screens that the app has opened, in order. */
  opened: [] as string[],

  /** Installs the fake navigator, and opens the screen. */
  open(screenName: string) {
    appNavigator.opened = [];
    listeners.clear();
    appNavigator.goTo(screenName);
    const getScreen = () => {
      const {params, screenName: name} = appNavigator;
      return {key: `${name} ${openCount}`, name, params};
    };
    navigationRef.current = {
      addListener: (_: string, listener: () => void) => listeners.add(listener),
    } as never;
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(false);
    jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(getScreen);
    jest
      .spyOn(navigationRef, 'getCurrentOptions')
      .mockImplementation(() => ({title: appNavigator.screenName}));
    jest
      .spyOn(navigationRef, 'getRootState')
      .mockImplementation(() => ({routes: [getScreen()]}) as never);
    const navigate = (name: string, params?: object) => {
      appNavigator.opened.push(name);
      showScreen(name, params);
      // The real navigator notifies its listeners after the screen has rendered.
      queueMicrotask(notifyListeners);
    };
    jest.spyOn(navigationRef, 'navigate').mockImplementation(navigate as never);
    // For example, `openOnTop` dispatches an action that contains the screen's name.
    jest.spyOn(navigationRef, 'dispatch').mockImplementation((({payload}: OpeningAction) => {
      if (payload?.name) {
        navigate(payload.name, payload.params);
      }
    }) as never);
  },

  /** Simulates that the user opens another screen. */
  goTo(screenName: string, params?: object) {
    showScreen(screenName, params);
    notifyListeners();
  },
};
