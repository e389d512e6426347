import {act, fireEvent, screen} from '@testing-library/react';
import type {AddressMX, AddressWithRole} from '#/api/types/address';
import {getCurrentScreen, navigate, navigateBack} from '#/core/navigation';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {confirmedAddress, selectAddress, setAddress, setStreet} from './actions';
import {AddressAction, AddressType} from './entry/addressTypes';
import {addressRoutes} from './routes';

const place: AddressMX = {
  placeId: 'place-1',
  street: 'Calle Colibrí',
  colony: 'Roma Norte',
  city: 'Ciudad de México',
  state: 'Ciudad de México',
  postalCode: '06700',
};
const home: AddressMX = {...place, uuid: 'home', buildingNumber: '1'};
const office: AddressMX = {
  ...place,
  uuid: 'office',
  buildingNumber: '20',
  addressedTo: 'Luis',
  reference: 'Blue door',
};

const run = (work: () => unknown) => act(async () => void work());
const find = (role: string, name: string | RegExp) =>
  screen.getAllByRole(role, {name, hidden: true}).at(-1) as HTMLButtonElement;

async function press(text: string | RegExp) {
  fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
  await wait(1);
}

function type(name: RegExp, value: string) {
  fireEvent.change(find('textbox', name), {target: {value}});
}

const deliveries = (...addresses: AddressMX[]): AddressWithRole[] => [
  {role: 'HOME', address: home},
  ...addresses.map(address => ({role: 'DELIVERY' as const, address})),
];

/** Opens the list of saved addresses during an order. The arguments are the saved addresses. */
async function open(...addresses: AddressMX[]) {
  backEnd.open();
  backEnd.responses.addresses = {
    body: {addresses: deliveries(...addresses), hasShippedBefore: true},
  };
  const store = createStore();
  store.dispatch(gotBootstrapResponse({userProfile: {displayName: 'Ana López'}}));
  // The address of an earlier order is still selected.
  store.dispatch(setAddress(home));
  store.dispatch(selectAddress('home'));
  const dispatch = jest.spyOn(store, 'dispatch');
  renderRoutes(store, addressRoutes, 'Addresses');
  await wait(1);
  return {dispatch, store, getAddress: () => store.getState().address.address};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const suggestions = ['Calle Colibrí', 'Calle Cenzontle'].map(mainText => ({
  placeId: mainText,
  mainText,
  secondaryText: 'Roma Norte',
}));

test('an address that the user has searched for, completed and saved is selected', async () => {
  const {dispatch, getAddress} = await open();
  expect(screen.queryByRole('radio', {checked: true})).toBeNull();
  expect(find('button', 'Confirm').disabled).toBe(true);
  await press('Add address');
  backEnd.responses['address/autocomplete'] = {body: {addresses: suggestions}};
  backEnd.responses.address = {body: {addressMX: {...place, street: null}, address: office}};
  for (const letters of ['c', 'co', 'col']) {
    type(/Street, number/, letters);
    await wait(500);
  }
  expect(backEnd.countRequestsTo('address/autocomplete')).toBe(0);
  await wait(100);
  await press(/Colibrí/);
  const [, search, lookUp] = backEnd.requests.map(({query}) => new URLSearchParams(query));
  expect(search?.get('input')).toBe('col');
  expect(lookUp?.get('session')).toBe(search?.get('session'));

  expect(getCurrentScreen()).toMatchObject({
    name: 'AddressCompletion',
    params: {addressType: AddressType.MARKETPLACE, addressAction: AddressAction.ADD},
  });
  type(/^Street/, 'Calle Colibrí');
  type(/Exterior/, '20');
  await press('Continue');
  expect(screen.getAllByText('Fill in this field')).toHaveLength(1);
  type(/References/, 'Blue door');
  backEnd.responses.addresses = {body: {addresses: deliveries(office), hasShippedBefore: true}};
  await press('Continue');
  // The place had no street.
  await press('Accept');
  expect(backEnd.requests.find(({method}) => method === 'POST')?.body).toEqual({
    address: {...place, buildingNumber: '20', addressedTo: 'Ana López', reference: 'Blue door'},
    role: 'DELIVERY',
  });
  expect(getCurrentScreen()?.name).toBe('Addresses');
  await press('Confirm');
  expect(getAddress()).toEqual(office);
  expect(dispatch).toHaveBeenLastCalledWith(
    confirmedAddress({addressType: AddressType.MARKETPLACE}),
  );
});

test('a place selected in the search opens the form unless the user leaves the screen', async () => {
  await open();
  await press('Add address');
  backEnd.responses['address/autocomplete'] = {body: {addresses: suggestions}};
  backEnd.responses.address = {body: {addressMX: place}, delayMs: 1000};
  type(/Street, number/, 'calle');
  await wait(601);
  await press('Calle Colibrí');
  await press('Calle Cenzontle');
  const [first, second] = backEnd.requests
    .filter(({path}) => path === 'address')
    .map(({query}) => query);
  expect(first).not.toBe(second);
  await run(() => navigateBack());
  await wait(2000);
  expect(getCurrentScreen()?.name).toBe('Addresses');
});

test('only the saved version of an address can be confirmed', async () => {
  const {store, getAddress} = await open(office);
  await press('Luis');
  await run(() => store.dispatch(setStreet('Calle a med')));
  await press('Confirm');
  expect(getAddress()).toEqual(office);
  // Closes the alert, which says that there is no purchase to use the address for.
  await press('OK');

  await run(() => navigate({routeName: 'EditAddresses', params: {addressType: 0}}));
  // The back end deletes the address, but the request for the updated list fails.
  backEnd.responses['address/office'] = {};
  backEnd.responses.addresses = {status: 500};
  fireEvent.click(find('button', /Delete/));
  await press('Accept');
  expect(backEnd.countRequestsTo('address/office')).toBe(1);
  await run(() => navigateBack());
  expect(screen.queryByText('Luis')).toBeNull();
  expect(find('button', 'Confirm').disabled).toBe(true);

  backEnd.responses.addresses = {body: {addresses: deliveries(), hasShippedBefore: true}};
  await press(/try again/i);
  await press('Ana López');
  await press('Confirm');
  expect(getAddress()).toEqual({...home, addressedTo: 'Ana López'});
});

test('an address stays selected when the user opens another one in the form', async () => {
  await open(office);
  await press('Ana López');
  await run(() => navigate({routeName: 'EditAddresses', params: {addressType: 0}}));
  await press('Edit');
  await run(() => navigateBack());
  await run(() => navigateBack());
  expect(screen.getByRole('radio', {checked: true}).textContent).toMatch('Ana López');
});

test('a rejected address keeps its texts in the form', async () => {
  const {getAddress} = await open(office);
  await run(() => navigate({routeName: 'EditAddresses', params: {addressType: 0}}));
  await press('Edit');
  type(/^Street/, 'Calle Quetzal');
  type(/Exterior/, '7');
  type(/Interior/, '3 B');
  type(/Neighborhood/, 'Condesa');
  type(/City/, 'Comitán');
  type(/Postal code/, '30000');
  fireEvent.click(find('button', /state/));
  await press('Chiapas');
  type(/instructions/, 'Ring twice');
  type(/References/, 'Red door');
  const changed: AddressMX = {
    ...office,
    street: 'Calle Quetzal',
    buildingNumber: '7',
    interiorNumber: '3 B',
    colony: 'Condesa',
    city: 'Comitán',
    state: 'Chiapas',
    postalCode: '30000',
    deliveryInstructions: 'Ring twice',
    reference: 'Red door',
  };
  backEnd.responses['address/office'] = {status: 400, body: {message: 'No such neighborhood'}};
  await press('Continue');
  await press('Cancel');
  expect(backEnd.countRequestsTo('address/office')).toBe(0);
  await press('Continue');
  await press('Accept');
  expect(screen.getByText('No such neighborhood')).toBeTruthy();
  await press('OK');
  expect(getCurrentScreen()?.name).toBe('AddressCompletion');
  expect(getAddress()).toEqual(changed);
  expect(backEnd.requests.find(({method}) => method === 'PUT')?.body).toEqual({
    address: changed,
    role: 'DELIVERY',
  });

  backEnd.responses['address/office'] = {delayMs: 1000};
  await press('Continue');
  await press('Accept');
  await run(() => navigateBack());
  await wait(1000);
  expect(getCurrentScreen()?.name).toBe('EditAddresses');
  await press('Edit');
  backEnd.responses['address/office'] = {};
  await press('Continue');
  await press('Accept');
  expect(getCurrentScreen()?.name).toBe('EditAddresses');
});

const profileAddress = {street: 'Calle Quetzal', addressedTo: 'Eva'};

test.each<[AddressMX | null, AddressMX]>([
  [null, profileAddress],
  [{street: ' ', predetermined: true}, profileAddress],
  [
    {placeId: 'park', city: 'Mérida'},
    {placeId: 'park', city: 'Mérida', addressedTo: 'Ana López'},
  ],
])(
  'an address form that opens with %j is filled in from the profile once',
  async (current, filledIn) => {
    const {store, getAddress} = await open();
    const setProfile = (street: string) =>
      store.dispatch(
        gotBootstrapResponse({
          userProfile: {
            displayName: 'Ana López',
            address: {addressMX: {...profileAddress, street}},
          },
        }),
      );
    await run(() => setProfile('Calle Quetzal'));
    await run(() => store.dispatch(setAddress(current)));
    await run(() => navigate({routeName: 'MarketplaceAddressEntry'}));
    expect(getAddress()).toEqual(filledIn);
    await run(() => store.dispatch(setAddress({})));
    await run(() => setProfile('Calle Cenzontle'));
    expect(getAddress()).toEqual({});
  },
);

test('during the sign-up, an address is confirmed without being saved', async () => {
  const {dispatch, store} = await open();
  await run(() => store.dispatch(setAddress({...place, buildingNumber: '5 (b)'})));
  await run(() =>
    navigate({routeName: 'AddressCompletion', params: {addressType: AddressType.SIGNUP}}),
  );
  await press('Continue');
  expect(screen.getByText(/only letters/)).toBeTruthy();
  expect(dispatch).not.toHaveBeenCalledWith(confirmedAddress({addressType: AddressType.SIGNUP}));
  type(/Exterior/, '5 b');
  await press('Continue');
  expect(dispatch).toHaveBeenCalledWith(confirmedAddress({addressType: AddressType.SIGNUP}));
  expect(backEnd.countRequestsTo('address')).toBe(0);
});
