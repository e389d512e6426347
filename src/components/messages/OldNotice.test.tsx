import {act, fireEvent, screen} from '@testing-library/react';
import {navigate, navigateBack} from '#/core/navigation';
import {outdated} from '#/core/upToDate';
import {getCards} from '#/credit/actions';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {OldNotice} from './OldNotice';
import {ToastHost} from './ToastHost';

const CARDS = 'cards';
const WORDS = 'This may have changed';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers = {'v2/bootstrap': {body: {}}, [CARDS]: {body: []}};
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Cards = () => (
  <>
    <p data-testid="page">
      <OldNotice records={['debitCards']} />
    </p>
    <ToastHost />
  </>
);

test('it is told over the screen in front, until what is shown there is up to date', async () => {
  const store = createSignedInStore();
  renderRoutes(store, [{name: 'Repayment', getComponent: () => Cards}, {name: 'Home'}]);
  await act(async () => void store.dispatch(getCards()));
  await pass(50);
  backEnd.answers[CARDS] = {status: 500};
  await act(async () => void store.dispatch(outdated(['debitCards'])));
  await pass(60_000);
  expect(screen.getByText(WORDS)).toBeTruthy();
  expect(screen.getByTestId('page').textContent).toBe('');

  act(() => void navigate({routeName: 'Home'} as never));
  await pass(60_000);
  expect(screen.queryByText(WORDS)).toBeNull();
  act(() => void navigateBack());
  await pass(10_000);

  // In vain, and then not.
  fireEvent.click(screen.getByText(WORDS));
  expect(screen.queryByText(WORDS)).toBeNull();
  await pass(10_000);
  backEnd.answers[CARDS] = {body: []};
  const count = backEnd.countOf(CARDS);
  fireEvent.click(screen.getByText(WORDS));
  await pass(60_000);
  expect(backEnd.countOf(CARDS)).toBe(count + 1);
  expect(screen.queryByText(WORDS)).toBeNull();
});
