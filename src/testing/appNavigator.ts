import {navigationRef} from '#/core/navigation';

const listeners = new Set<() => void>();

/** Replaces the app's navigator in saga tests. One screen is open at a time. */
export const appNavigator = {
  screenName: '',
  /** The screens to which the app has led the person. */
  opened: [] as string[],

  /** Installs it, with the user on this screen. */
  open(screenName: string) {
    appNavigator.screenName = screenName;
    appNavigator.opened = [];
    listeners.clear();
    const getScreen = () => ({key: appNavigator.screenName, name: appNavigator.screenName});
    navigationRef.current = {} as never;
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(false);
    jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(getScreen);
    jest
      .spyOn(navigationRef, 'getRootState')
      .mockImplementation(() => ({routes: [getScreen()]}) as never);
    jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
      listeners.add(listener as () => void);
      return () => listeners.delete(listener as () => void);
    });
    jest.spyOn(navigationRef, 'navigate').mockImplementation(((name: string) => {
      appNavigator.opened.push(name);
      appNavigator.goTo(name);
    }) as never);
  },

  /** The person goes to another screen. */
  goTo(screenName: string) {
    appNavigator.screenName = screenName;
    for (const tell of [...listeners]) {
      tell();
    }
  },
};
