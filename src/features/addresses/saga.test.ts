import type {AddressMX} from '#/api/types/address';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {deleteAddress, getAddresses, postAddress, setAddress, updateAddress} from './actions';

const home: AddressMX = {uuid: 'home', street: 'Jacarandas', buildingNumber: '1'};
const typed: AddressMX = {street: 'Calle Agaves', buildingNumber: '12', colony: 'Del Valle '};
/** The back end trims an address, and completes it. */
const saved: AddressMX = {
  ...typed,
  street: 'Calle Agaves',
  delegation: 'Benito Juárez',
  uuid: 'new',
};

const listOf = (...addresses: AddressMX[]) => ({
  body: {
    addresses: addresses.map(address => ({address, role: 'DELIVERY'})),
    hasShippedBefore: true,
  },
});
const lost = {status: 500, body: {}};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  document.body.replaceChildren();
  appNavigator.open('AddressCompletion');
  backEnd.open();
  backEnd.answers['v2/bootstrap'] = {body: {}};
  backEnd.answers.addresses = listOf(home);
});

afterEach(() => jest.useRealTimers());

const wait = (milliseconds = 50) => jest.advanceTimersByTimeAsync(milliseconds);
async function openList() {
  const store = createSignedInStore();
  store.dispatch(getAddresses());
  await wait();
  return store;
}

test('an address whose answer was lost is saved once', async () => {
  const store = await openList();
  backEnd.answers.address = lost;
  store.dispatch(postAddress(typed));
  await wait();
  expect(readAlert()).toMatch(/encountered an error/);
  expect(store.getState().address.isLoading).toBe(false);

  backEnd.answers.addresses = listOf(home, saved);
  store.dispatch(getAddresses());
  await wait();
  // The form is still open.
  store.dispatch(postAddress(typed));
  await wait();
  expect(backEnd.countOf('address')).toBe(1);
  expect(store.getState().address.address).toEqual(saved);
});

test('who goes back from a slow form and continues saves one address', async () => {
  const store = await openList();
  backEnd.answers.address = {body: {address: saved}, delayMs: 5000};
  store.dispatch(postAddress(typed));
  appNavigator.goTo('AddressEntry');
  await wait();
  appNavigator.goTo('AddressCompletion');
  store.dispatch(postAddress(typed));
  await wait();
  expect(store.getState().address.isLoading).toBe(true);
  await wait(5000);
  expect(backEnd.countOf('address')).toBe(1);
  expect(store.getState().address).toMatchObject({address: saved, isLoading: false});
});

test('who leaves a slow form can go on with another address, and hears what became of it', async () => {
  const store = await openList();
  backEnd.answers.address = {status: 400, body: {message: 'Too far'}, delayMs: 5000};
  store.dispatch(postAddress(typed));
  await wait();
  expect(store.getState().address.isLoading).toBe(true);
  appNavigator.goTo('Addresses');
  await wait();
  expect(store.getState().address.isLoading).toBe(false);
  await wait(5000);
  expect(readAlert()).toMatch(/^Shipping address.*Too far/);
});

test.each([
  ['deleted', deleteAddress('new'), []],
  ['changed', updateAddress({...saved, uuid: 'new', street: 'Nogal'}), ['Nogal']],
])(
  'an address that was %s is shown as it is now, although no answer came',
  async (_, change, left) => {
    backEnd.answers.addresses = listOf(home, saved);
    const store = await openList();
    store.dispatch(setAddress(saved));
    backEnd.answers['address/new'] = lost;
    store.dispatch(change);
    backEnd.answers.addresses = listOf(home, ...left.map(street => ({...saved, street})));
    await wait();
    const {address, addresses, isLoading} = store.getState().address;
    expect(addresses?.map(entry => entry.address.street)).toEqual(['Jacarandas', ...left]);
    expect(address?.street).toBe(left[0]);
    expect(isLoading).toBe(false);
    expect(readAlert()).toBe('');
  },
);

test('an address submitted three times while the first request fails is saved once', async () => {
  const store = await openList();
  backEnd.answers.address = {...lost, delayMs: 9000};
  for (const form of ['first', 'second', 'third']) {
    appNavigator.goTo(form);
    store.dispatch(postAddress(typed));
    await wait(1000);
  }
  backEnd.answers.address = {body: {address: saved}, delayMs: 1000};
  await wait(20_000);
  expect(backEnd.countOf('address')).toBe(2);
});

test('an address whose request may have succeeded is looked for before it is sent again', async () => {
  const store = await openList();
  backEnd.answers.address = lost;
  backEnd.answers.addresses = {status: 503, body: {}};
  store.dispatch(postAddress(typed));
  await wait();
  backEnd.answers.addresses = listOf(home, saved);
  store.dispatch(postAddress(typed));
  await wait();
  expect(backEnd.countOf('address')).toBe(1);
  expect(store.getState().address.address).toEqual(saved);
});
