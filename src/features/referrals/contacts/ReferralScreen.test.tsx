import {act, fireEvent, screen} from '@testing-library/react';
import {cameToFront} from '#/core/cameToFront';
import {navigateByName} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {getReferralsProgramInfo} from '../actions';
import {contactRoutes} from './routes';

const PROGRAMME = 'user/referrals/info';
const wait = () => act(() => jest.advanceTimersByTimeAsync(100));

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses['sandbox/address-book'] = {body: []};
});
afterEach(() => jest.useRealTimers());

test('only the errors of requests that the list of contacts has made appear in a toast', async () => {
  const toasts: (string | undefined)[] = [];
  const stop = hostToasts(({text}) => toasts.push(text));
  const store = createSignedInStore();
  const reject = (message: string) => {
    backEnd.responses[PROGRAMME] = {status: 400, body: {message}};
  };
  renderRoutes(store, [{name: 'Home'}, ...contactRoutes]);
  reject('On another screen');
  store.dispatch(getReferralsProgramInfo());
  await wait();
  backEnd.responses[PROGRAMME] = {status: 500, body: {}};
  act(() => void navigateByName('Referrals'));
  await wait();
  expect(toasts).toEqual([expect.stringMatching(/server/)]);

  reject('After a retry');
  fireEvent.click(screen.getByRole('button', {name: 'Try again'}));
  await wait();
  expect(toasts.slice(1)).toEqual(['After a retry']);
  screen.getByText("We couldn't load your rewards.");
  expect(screen.queryByRole('button', {name: 'Try again'})).toBeNull();

  reject('In the background');
  act(() => void store.dispatch(cameToFront()));
  await wait();
  expect(toasts).toHaveLength(2);
  stop();
});
