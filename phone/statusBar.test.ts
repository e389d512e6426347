import {Platform} from 'react-native';
import {find, getLibrary, loggedErrors, openRoute, signIn, startApp, TEST_TIMEOUT_MS} from './app';

/** Returns a function that returns the current colour of the status bar's texts. */
function watchStatusBar() {
  const {StatusBar}: typeof import('react-native') = require('react-native');
  const setColour =
    Platform.OS === 'ios'
      ? jest.mocked(globalThis.expo.modules.StatusBar?.setContent)
      : jest.spyOn(StatusBar, 'setBarStyle');
  return () => setColour?.mock.lastCall?.[0].replace('-content', '');
}

type Found = Awaited<ReturnType<typeof find>>[number];

/** Returns the nearest view that has this listener: the view itself, or one of its ancestors. */
function findListeningAncestor(view: Found | null | undefined, listener: string): Found {
  if (!view) {
    throw new Error(`Nothing has ${listener}`);
  }
  return view.props[listener] ? view : findListeningAncestor(view.parent, listener);
}

test(
  'the texts of the status bar are light over a dark header, and dark over light content',
  async () => {
    await startApp();
    const getColour = watchStatusBar();
    await signIn();
    expect(getColour()).toBe('light');
    await openRoute('Account');
    expect(getColour()).toBe('light');
    await openRoute('Repayment');
    expect(getColour()).toBe('dark');
    await openRoute('Account');
    expect(getColour()).toBe('light');

    const {fireEvent} = getLibrary();
    const [title] = await find('Tu crédito Tavu');
    const layout = {x: 0, y: 250, width: 390, height: 2000};
    await fireEvent(findListeningAncestor(title, 'onLayout'), 'layout', {nativeEvent: {layout}});
    for (const [y, colour] of [
      [200, 'light'],
      [300, 'dark'],
      [0, 'light'],
    ] as const) {
      await fireEvent.scroll(findListeningAncestor(title, 'onScroll'), {
        nativeEvent: {contentOffset: {x: 0, y}},
      });
      expect(getColour()).toBe(colour);
    }
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
