import * as wallet from '#/platform/wallet';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const DETAILS_PATH = 'virtual-card/pre-auth/details';
const details = {key: 'card', cardNumber: {value: '5200 8282 8282 8210'}, isTokenized: false};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});

test('a failed refetch keeps the old card', async () => {
  const store = createSignedInStore();
  backEnd.responses[DETAILS_PATH] = {body: details};
  store.dispatch(actions.getPreAuthCardDetails());
  await wait();
  backEnd.responses[DETAILS_PATH] = {status: 500};
  store.dispatch(actions.getPreAuthCardDetails());
  // The loading flag stays off, because it would disable the button for the wallet.
  expect(store.getState().preAuthCard.isLoading).toBe(false);
  await wait();
  expect(store.getState().preAuthCard.details).toEqual(details);
});

test("the back end's data is passed to the wallet, and the wallet is checked for the card", async () => {
  const add = jest.spyOn(wallet, 'initiateAddToGoogleWallet').mockResolvedValue();
  const check = jest.spyOn(wallet, 'checkCardTokenization').mockResolvedValue(true);
  const store = createSignedInStore();
  backEnd.responses['provision/android'] = {body: {opaque: 'data'}};
  store.dispatch(actions.tokenizePreAuthCard('card'));
  await wait();
  expect(add).toHaveBeenCalledWith({opaque: 'data'});

  store.dispatch(actions.checkIfPreAuthCardTokenized('8210'));
  await wait();
  expect(store.getState().preAuthCard.isPreAuthCardTokenized).toBe(true);
  check.mockRejectedValue(new Error('The wallet is locked'));
  store.dispatch(actions.checkIfPreAuthCardTokenized('8210'));
  await wait();
  expect(store.getState().preAuthCard.isPreAuthCardTokenized).toBe(false);
});
