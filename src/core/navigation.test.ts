import {analytics} from '#/platform/analytics';
import {
  layUnderneath,
  navigateByName,
  navigateWithRetries,
  navigationRef,
  onNavigationChange,
} from './navigation';

const target = {routeName: 'Start'} as const;

function pretendNavigator(isReady: () => boolean) {
  jest.spyOn(navigationRef, 'isReady').mockImplementation(isReady);
  return jest.spyOn(navigationRef, 'navigate').mockImplementation();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tries until a navigator is there, and says once that it is done', () => {
  const readyAt = Date.now() + 150;
  const navigate = pretendNavigator(() => Date.now() >= readyAt);
  const onDone = jest.fn();
  navigateWithRetries(target, 0, onDone);
  jest.advanceTimersByTime(1000);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('gives up after four tries', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const isReady = jest.fn(() => false);
  pretendNavigator(isReady);
  const onDone = jest.fn();
  navigateWithRetries(target, 0, onDone);
  jest.advanceTimersByTime(1000);
  expect(isReady).toHaveBeenCalledTimes(4);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(error).toHaveBeenCalledWith('Navigation not ready after 3 retries');
  error.mockRestore();
});

test('a screen that is only laid underneath another is not reported as visited', () => {
  const navigate = pretendNavigator(() => true);
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  layUnderneath('Home');
  navigateByName('SuccessLoan');
  expect(navigate.mock.calls.slice(-2).map(([name]) => name)).toEqual(['Home', 'SuccessLoan']);
  expect(logEvent.mock.calls).toEqual([['navigate', {name: 'SuccessLoan'}]]);
});

test('analytics sees no personal or payment data of a route', () => {
  pretendNavigator(() => true);
  const logEvent = jest.spyOn(analytics, 'logEvent');
  navigateByName('OTTFlow', {
    screen: 'OTTCardDetails',
    title: 'Tu tarjeta',
    card: {number: '4242424242424242'},
    speiReference: '646180115700001234',
    params: {title: 'Paga', email: 'ana@correo.example', firstName: 'Ana', inStore: true},
  });
  expect(logEvent).toHaveBeenCalledWith('navigate', {
    name: 'OTTFlow',
    params: JSON.stringify({
      screen: 'OTTCardDetails',
      title: 'Tu tarjeta',
      params: {title: 'Paga', inStore: true},
    }),
  });
});

test('a listener added to one navigator also hears the next one, until it is removed', () => {
  const mountNavigator = () => {
    const addListener = jest.fn<void, [string, () => void]>();
    navigationRef.current = {addListener} as never;
    return () => {
      for (const [, listener] of addListener.mock.calls) {
        listener();
      }
    };
  };
  mountNavigator();
  const listener = jest.fn();
  const remove = onNavigationChange(listener);
  const change = mountNavigator();
  change();
  expect(listener).toHaveBeenCalledTimes(1);
  remove();
  change();
  expect(listener).toHaveBeenCalledTimes(1);
});
