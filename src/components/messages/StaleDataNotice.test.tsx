import {act, fireEvent, screen} from '@testing-library/react';
import {recordsOutdated} from '#/core/cachedRecords';
import {navigate, navigateBack} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {getCards} from '#/credit/actions';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {StaleDataNotice} from './StaleDataNotice';
import {ToastHost} from './ToastHost';

const CARDS = 'cards';
const NOTICE_TITLE = 'This may have changed';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {'v2/bootstrap': {body: {}}, [CARDS]: {body: []}};
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Cards = () => (
  <>
    <div data-testid="page">
      <StaleDataNotice records={['debitCards']} />
    </div>
    <ToastHost />
  </>
);

test('the notice about stale data stays on the current screen until a refetch succeeds', async () => {
  const store = createSignedInStore();
  renderRoutes(store, [{name: 'Repayment', getComponent: () => Cards}, {name: 'Home'}]);
  await act(async () => void store.dispatch(getCards()));
  await wait(50);
  backEnd.responses[CARDS] = {status: 500};
  await act(async () => void store.dispatch(recordsOutdated(['debitCards'])));
  await wait(60_000);
  expect(screen.getByText(NOTICE_TITLE)).toBeTruthy();
  expect(screen.getByTestId('page').textContent).toBe('');
  // The notice appears again after another toast.
  act(() => showSuccessToast({title: 'Made'}));
  await wait(4000);
  screen.getByText(NOTICE_TITLE);

  act(() => void navigate({routeName: 'Home'} as never));
  await wait(60_000);
  expect(screen.queryByText(NOTICE_TITLE)).toBeNull();
  act(() => void navigateBack());
  await wait(10_000);

  // The first refetch fails, and the second succeeds.
  for (const [response, isStale] of [
    [{status: 500}, true],
    [{body: []}, false],
  ] as const) {
    backEnd.responses[CARDS] = {...response, delayMs: 9000};
    const count = backEnd.countRequestsTo(CARDS);
    fireEvent.click(screen.getByText(NOTICE_TITLE));
    await wait(8000);
    screen.getByText(NOTICE_TITLE);
    screen.getByLabelText('Loading');
    fireEvent.click(screen.getByText(NOTICE_TITLE));
    await wait(2000);
    expect(backEnd.countRequestsTo(CARDS)).toBe(count + 1);
    expect(screen.queryByText(NOTICE_TITLE) !== null).toBe(isStale);
    expect(screen.queryByLabelText('Loading')).toBeNull();
  }
});
