import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {storeReference} from '#/core/storeReference';
import {setLoanContractTempUrl, setSelectedLoanUuid} from '#/credit/actions';
import * as pdfFiles from '#/platform/pdfFiles';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {LoanContractScreen} from './LoanContractScreen';

const storePdf = jest.spyOn(pdfFiles, 'storePdf');
const deletePdf = jest.spyOn(pdfFiles, 'deletePdf').mockResolvedValue();

const LOAN = '1B0e7c3a-0000-4000-8000-00000000000a';
const OTHER_LOAN = '2b0e7c3a-0000-4000-8000-00000000000b';
const addressOf = (loanUuid: string, key = 'old') => `https://files.com/${loanUuid}?key=${key}`;
const path = `loan/${LOAN}/get-temporary-contract-url`;

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

async function open(heldAddress?: string) {
  const store = createSignedInStore();
  store.dispatch(setSelectedLoanUuid(LOAN));
  if (heldAddress) {
    store.dispatch(setLoanContractTempUrl(heldAddress));
  }
  const {unmount} = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <LoanContractScreen />
      </Provider>
    </SafeAreaProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(10));
  return unmount;
}

let logged: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.answers[path] = {body: {url: addressOf(LOAN, 'new')}};
  storePdf.mockReset().mockResolvedValue('blob:contract');
  deletePdf.mockClear();
  logged = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  expect(JSON.stringify(logged.mock.calls)).not.toContain('files.com');
  logged.mockRestore();
  jest.useRealTimers();
});

test.each([
  ['none', undefined, 'new', 1],
  ["another loan's", addressOf(OTHER_LOAN), 'new', 1],
  ["this loan's", addressOf(LOAN), 'old', 0],
])('with %s at hand the contract comes from the right address', async (_, held, key, asked) => {
  const close = await open(held);
  expect(storePdf.mock.calls).toEqual([[addressOf(LOAN, key), `pdf_${LOAN}.pdf`]]);
  expect(backEnd.countOf(path)).toBe(asked);
  screen.getByRole('button', {name: 'Download PDF'});
  close();
  expect(deletePdf).toHaveBeenCalledWith('blob:contract');
});

test('a requested address that does not name the loan is opened', async () => {
  const address = addressOf(OTHER_LOAN, 'new');
  backEnd.answers[path] = {body: {url: address}};
  await open();
  expect(storePdf.mock.calls).toEqual([[address, `pdf_${OTHER_LOAN}.pdf`]]);
  screen.getByRole('button', {name: 'Download PDF'});
});

test('an expired address is replaced once, and then only on request', async () => {
  storePdf.mockRejectedValue(new Error(addressOf(LOAN)));
  await open(addressOf(LOAN));
  expect(storePdf.mock.calls.map(([address]) => address)).toEqual([
    addressOf(LOAN, 'old'),
    addressOf(LOAN, 'new'),
  ]);
  storePdf.mockResolvedValue('blob:contract');
  fireEvent.click(screen.getByRole('button', {name: /try again/}));
  await act(() => jest.advanceTimersByTimeAsync(10));
  screen.getByRole('button', {name: 'Download PDF'});
});

test('a contract that does not come holds up nothing else, and can be asked for again', async () => {
  backEnd.answers[path] = {delayMs: 50_000};
  await open();
  expect(storeReference.getState().repayment.isAwaitingNetworkRequest).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  screen.getByRole('button', {name: /try again/});
});

test('a contract that arrives when nobody reads it any more is not kept', async () => {
  let arrive = (_uri: string) => {};
  storePdf.mockReturnValue(
    new Promise(resolve => {
      arrive = resolve;
    }),
  );
  const close = await open(addressOf(LOAN));
  close();
  arrive('blob:late');
  await jest.advanceTimersByTimeAsync(10);
  expect(deletePdf).toHaveBeenCalledWith('blob:late');
});
