import {Platform} from 'react-native';
import {find, getLibrary, loggedErrors, openRoute, signIn, startApp, TEST_TIMEOUT_MS} from './app';

/** The last colour that the app has given to the clock and its neighbours. */
function watchClock() {
  const {StatusBar}: typeof import('react-native') = require('react-native');
  const setColour =
    Platform.OS === 'ios'
      ? jest.mocked(globalThis.expo.modules.StatusBar?.setContent)
      : jest.spyOn(StatusBar, 'setBarStyle');
  return () => setColour?.mock.lastCall?.[0].replace('-content', '');
}

type Found = Awaited<ReturnType<typeof find>>[number];

/** The nearest view around another that listens to an event. */
function findAround(view: Found | null | undefined, listener: string): Found {
  if (!view) {
    throw new Error(`Nothing has ${listener}`);
  }
  return view.props[listener] ? view : findAround(view.parent, listener);
}

test(
  'the clock is light over a dark header, until the content has gone over that',
  async () => {
    await startApp();
    const getColour = watchClock();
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
    await fireEvent(findAround(title, 'onLayout'), 'layout', {nativeEvent: {layout}});
    for (const [y, colour] of [
      [200, 'light'],
      [300, 'dark'],
      [0, 'light'],
    ] as const) {
      await fireEvent.scroll(findAround(title, 'onScroll'), {
        nativeEvent: {contentOffset: {x: 0, y}},
      });
      expect(getColour()).toBe(colour);
    }
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
