import {act, fireEvent, screen} from '@testing-library/react';
import {AppState, View} from 'react-native';
import {navigate, navigateBack} from '#/core/navigation';
import {isMotionReduced} from '#/platform/motion';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {Pager} from './Pager';

jest.mock('#/platform/motion');

const Offers = () => (
  <Pager autoplay pages={[<View key="first" testID="first" />, <View key="second" />]} />
);

test.each([
  ['the carousel turns its pages automatically until the user focuses it', false],
  ['the carousel stands still if the user prefers reduced motion', true],
])('%s', async (_, prefersReducedMotion) => {
  jest.useFakeTimers();
  jest.mocked(isMotionReduced).mockReturnValue(prefersReducedMotion);
  const scroll = jest.fn();
  Element.prototype.scroll = scroll;
  renderRoutes(createStore(), [{name: 'Home', getComponent: () => Offers}, {name: 'SearchV2'}]);

  await wait(0);
  await wait(5000);
  expect(scroll).toHaveBeenCalledTimes(prefersReducedMotion ? 0 : 1);
  scroll.mockClear();
  act(() => void navigate({routeName: 'SearchV2'}));
  await wait(10_000);
  act(() => void navigateBack());
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await wait(10_000);
  state.mockRestore();
  expect(scroll).not.toHaveBeenCalled();
  fireEvent.focus(screen.getByTestId('first'));
  await wait(10_000);
  expect(scroll).not.toHaveBeenCalled();
  jest.useRealTimers();
});
