import {screen} from '@testing-library/react';
import {storeReference} from '#/core/storeReference';
import {setLoanContractTempUrl, setSelectedLoanUuid} from '#/credit/actions';
import * as pdfFiles from '#/platform/pdfFiles';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {LoanContractScreen} from './LoanContractScreen';

const storePdf = jest.spyOn(pdfFiles, 'storePdf');
const deletePdf = jest.spyOn(pdfFiles, 'deletePdf').mockResolvedValue();

const LOAN = '1B0e7c3a-0000-4000-8000-00000000000a';
const OTHER_LOAN = '2b0e7c3a-0000-4000-8000-00000000000b';
const createUrl = (loanUuid: string, key = 'old') => `https://files.com/${loanUuid}?key=${key}`;
const path = `loan/${LOAN}/get-temporary-contract-url`;

async function open(cachedUrl?: string) {
  const store = createSignedInStore();
  store.dispatch(setSelectedLoanUuid(LOAN));
  if (cachedUrl) {
    store.dispatch(setLoanContractTempUrl(cachedUrl));
  }
  const {unmount} = renderRoutes(store, [
    {name: 'LoanContract', getComponent: () => LoanContractScreen},
  ]);
  await wait();
  return unmount;
}

let logged: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses[path] = {body: {url: createUrl(LOAN, 'new')}};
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
  ['no URL', undefined, 'new', 1],
  ["another loan's URL", createUrl(OTHER_LOAN), 'new', 1],
  ["this loan's URL", createUrl(LOAN), 'old', 0],
])('with %s cached, the contract of the open loan appears', async (_, cachedUrl, key, requests) => {
  const close = await open(cachedUrl);
  expect(storePdf.mock.calls).toEqual([[createUrl(LOAN, key), `pdf_${LOAN}.pdf`]]);
  expect(backEnd.countRequestsTo(path)).toBe(requests);
  screen.getByRole('button', {name: 'Download PDF'});
  close();
  expect(deletePdf).toHaveBeenCalledWith('blob:contract');
});

test('a URL that the back end has just sent is opened even if it does not contain the id of the loan', async () => {
  const address = createUrl(OTHER_LOAN, 'new');
  backEnd.responses[path] = {body: {url: address}};
  await open();
  expect(storePdf.mock.calls).toEqual([[address, `pdf_${OTHER_LOAN}.pdf`]]);
  screen.getByRole('button', {name: 'Download PDF'});
});

test('an expired URL is automatically replaced only once', async () => {
  storePdf.mockRejectedValue(new Error(createUrl(LOAN)));
  await open(createUrl(LOAN));
  expect(storePdf.mock.calls.map(([address]) => address)).toEqual([
    createUrl(LOAN, 'old'),
    createUrl(LOAN, 'new'),
  ]);
  storePdf.mockResolvedValue('blob:contract');
  await press(/try again/);
  screen.getByRole('button', {name: 'Download PDF'});
});

test('a contract that does not load can be retried', async () => {
  backEnd.responses[path] = {delayMs: 50_000};
  await open();
  expect(storeReference.getState().repayment.isAwaitingNetworkRequest).toBe(false);
  await wait(20_000);
  screen.getByRole('button', {name: /try again/});
});

test('a contract that arrives after the screen has closed is deleted', async () => {
  let arrive = (_uri: string) => {};
  storePdf.mockReturnValue(
    new Promise(resolve => {
      arrive = resolve;
    }),
  );
  const close = await open(createUrl(LOAN));
  close();
  arrive('blob:late');
  await wait();
  expect(deletePdf).toHaveBeenCalledWith('blob:late');
});
