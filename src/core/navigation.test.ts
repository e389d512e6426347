import {analytics} from '#/platform/analytics';
import {
  navigateByName,
  navigateWithRetries,
  navigationRef,
  onNavigationChange,
  openBelowNextScreen,
} from './navigation';

const target = {routeName: 'Start'} as const;

function mockNavigator(isReady: () => boolean) {
  jest.spyOn(navigationRef, 'isReady').mockImplementation(isReady);
  return jest.spyOn(navigationRef, 'navigate').mockImplementation();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('navigateWithRetries opens the route once a navigator is ready, and calls onDone once', () => {
  const readyAt = Date.now() + 150;
  const navigate = mockNavigator(() => Date.now() >= readyAt);
  const onDone = jest.fn();
  navigateWithRetries(target, 0, onDone);
  jest.advanceTimersByTime(1000);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('navigateWithRetries stops after four attempts and logs an error', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const isReady = jest.fn(() => false);
  mockNavigator(isReady);
  const onDone = jest.fn();
  navigateWithRetries(target, 0, onDone);
  jest.advanceTimersByTime(1000);
  expect(isReady).toHaveBeenCalledTimes(4);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(error).toHaveBeenCalledWith('Navigation not ready after 3 retries');
  error.mockRestore();
});

test('openBelowNextScreen does not report a screen view', () => {
  const navigate = mockNavigator(() => true);
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  openBelowNextScreen('Home');
  navigateByName('SuccessLoan');
  expect(navigate.mock.calls.slice(-2).map(([name]) => name)).toEqual(['Home', 'SuccessLoan']);
  expect(logEvent.mock.calls).toEqual([['navigate', {name: 'SuccessLoan'}]]);
});

test('a reported screen view contains no personal or payment data', () => {
  mockNavigator(() => true);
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

test('a navigation listener is still called after a new navigator has replaced the old one', () => {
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
