import type {AddressMX} from '#/api/types/address';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {deleteAddress, getAddresses, postAddress, updateAddress} from './actions';

const home: AddressMX = {uuid: 'home', street: 'Jacarandas', buildingNumber: '1'};
const saved = {uuid: 'saved', street: 'Calle Agaves', buildingNumber: '12'};

const makeListResponse = (...addresses: AddressMX[]) => ({
  body: {
    addresses: addresses.map(address => ({address, role: 'DELIVERY'})),
    hasShippedBefore: true,
  },
});

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  document.body.replaceChildren();
  appNavigator.open('AddressCompletion');
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses.addresses = makeListResponse(home);
});

afterEach(() => jest.useRealTimers());

async function openList() {
  const store = createSignedInStore();
  store.dispatch(getAddresses());
  await wait();
  return store;
}

test('if the user leaves while an address is being saved, an alert shows the failure', async () => {
  const store = await openList();
  backEnd.responses.address = {status: 400, body: {message: 'Too far'}, delayMs: 5000};
  store.dispatch(postAddress({street: 'Calle Agaves', buildingNumber: '12'}));
  await wait();
  expect(store.getState().address.isLoading).toBe(true);
  appNavigator.goTo('Addresses');
  await wait();
  expect(store.getState().address.isLoading).toBe(false);
  await wait(5000);
  expect(readAlert()).toMatch(/^Too far/);
});

test.each([
  ['deleted', deleteAddress('saved'), []],
  ['changed', updateAddress({...saved, street: 'Nogal'}), ['Nogal']],
])('after a lost response, the list shows that the address was %s', async (_, change, streets) => {
  backEnd.responses.addresses = makeListResponse(home, saved);
  const store = await openList();
  backEnd.responses['address/saved'] = {status: 500, body: {}};
  store.dispatch(change);
  backEnd.responses.addresses = makeListResponse(
    home,
    ...streets.map(street => ({...saved, street})),
  );
  await wait();
  const {addresses, isLoading} = store.getState().address;
  expect(addresses?.map(entry => entry.address.street)).toEqual(['Jacarandas', ...streets]);
  expect(isLoading).toBe(false);
  expect(readAlert()).toMatch(/encountered an error/);
});
