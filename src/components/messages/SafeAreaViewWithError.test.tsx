import {act, render, screen} from '@testing-library/react';
import {Animated} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {ViewWithToast} from '#/components/messages/ViewWithToast';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

test('an error is shown once, and again when it happens again', () => {
  const showings = jest.spyOn(Animated, 'sequence');
  const screenWith = (message: string, count: number) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <SafeAreaViewWithError errorMessage={{message, count}} />
    </SafeAreaProvider>
  );
  const {rerender} = render(screenWith('', 0));
  expect(showings).toHaveBeenCalledTimes(0);
  rerender(screenWith('No connection', 0));
  expect(showings).toHaveBeenCalledTimes(1);
  rerender(screenWith('No connection', 0));
  expect(showings).toHaveBeenCalledTimes(1);
  rerender(screenWith('No connection', 1));
  expect(showings).toHaveBeenCalledTimes(2);
  rerender(screenWith('', 0));
  expect(showings).toHaveBeenCalledTimes(2);
});

test('a toast that is gone is not read any more', () => {
  let finish: Animated.EndCallback | undefined;
  const showing = {
    start: (onEnd?: Animated.EndCallback) => (finish = onEnd),
    stop() {},
    reset() {},
  };
  jest.spyOn(Animated, 'sequence').mockReturnValue(showing as Animated.CompositeAnimation);
  const toast = {toastMessage: {message: 'Saved', count: 0}};
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ViewWithToast toast={toast} />
    </SafeAreaProvider>,
  );
  expect(screen.queryByText('Saved')).not.toBeNull();
  act(() => finish?.({finished: true}));
  expect(screen.queryByText('Saved')).toBeNull();
});
