import {navigationRef} from '#/core/navigation';

const listeners = new Set<() => void>();

function tellListeners() {
  for (const tell of [...listeners]) {
    tell();
  }
}

/** Replaces the app's navigator in saga tests. One screen is open at a time. */
export const appNavigator = {
  screenName: '',
  /** What the screen was opened with. */
  params: undefined as object | undefined,
  /** The screens to which the app has led the person. */
  opened: [] as string[],

  /** Installs it, with the user on this screen. */
  open(screenName: string) {
    appNavigator.opened = [];
    listeners.clear();
    appNavigator.goTo(screenName);
    const getScreen = () => {
      const {params, screenName: name} = appNavigator;
      return {key: name, name, params};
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
    jest.spyOn(navigationRef, 'navigate').mockImplementation(((name: string, params?: object) => {
      appNavigator.opened.push(name);
      Object.assign(appNavigator, {screenName: name, params});
      // The real one tells of it once the screen is drawn.
      queueMicrotask(tellListeners);
    }) as never);
  },

  /** The person goes to another screen. */
  goTo(screenName: string, params?: object) {
    Object.assign(appNavigator, {screenName, params});
    tellListeners();
  },
};
