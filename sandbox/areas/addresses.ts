import {randomUUID} from 'node:crypto';
import type {AddressesResponse, AddressMX} from '../../src/api/types/address';
import type {AuthAction} from '../../src/api/types/session';
import {type Call, del, get, post, put, Refusal, refuse} from '../operation';
import {delegationOf, findPlace, suggestPlaces} from '../places';
import {perUser} from '../users';

export const english = {
  'A la dirección le faltan datos. Revísala.': 'Something is missing in the address. Check it.',
  'El código postal tiene 5 números.': 'The postal code has 5 digits.',
  'No encontramos esa dirección.': "We can't find that address.",
  'La dirección de tu registro no se puede cambiar.':
    "The address that you signed up with can't be changed.",
};

const REQUIRED_PARTS = [
  'street',
  'buildingNumber',
  'colony',
  'city',
  'state',
  'postalCode',
] as const;
const OPTIONAL_PARTS = [
  'interiorNumber',
  'addressedTo',
  'reference',
  'deliveryInstructions',
] as const;

/** Returns the address that a user has entered. Rejects the request if the address is incomplete. */
export function readAddress(entered: AddressMX): AddressMX {
  const address: AddressMX = {};
  for (const member of [...REQUIRED_PARTS, ...OPTIONAL_PARTS]) {
    address[member] = entered[member]?.trim() || undefined;
  }
  const {postalCode} = address;
  if (!postalCode || REQUIRED_PARTS.some(member => !address[member])) {
    throw new Refusal(400, {message: 'A la dirección le faltan datos. Revísala.'});
  }
  if (!/^\d{5}$/.test(postalCode)) {
    throw new Refusal(400, {message: 'El código postal tiene 5 números.'});
  }
  return {
    ...address,
    delegation: delegationOf(postalCode) ?? entered.delegation,
    predetermined: Boolean(entered.predetermined),
  };
}

/** The user's saved addresses. At first, this is only the home address from the sign-up. */
const addressesOf = perUser<AddressesResponse>(({homeAddress, isNew}) => ({
  addresses: [{address: {...homeAddress, uuid: randomUUID(), predetermined: true}, role: 'HOME'}],
  hasShippedBefore: !isNew,
}));

/** If the saved address is marked as the default one, removes that mark from all others. */
function replaceDefaultAddress(saved: AddressMX, {addresses}: AddressesResponse) {
  if (saved.predetermined) {
    for (const {address} of addresses) {
      address.predetermined = address === saved;
    }
  }
}

function addAddress({user, body}: Call) {
  const address = {...readAddress(body.address as AddressMX), uuid: randomUUID()};
  const held = addressesOf(user);
  held.addresses.push({address, role: 'DELIVERY'});
  replaceDefaultAddress(address, held);
  return {address};
}

/** Finds an address that the user has added. Rejects changes to the home address from the sign-up. */
function findOwnAddress({user, ids}: Call) {
  const found =
    addressesOf(user).addresses.find(({address}) => address.uuid === ids.uuid) ??
    refuse(404, {message: 'No encontramos esa dirección.'});
  if (found.role === 'HOME') {
    throw new Refusal(400, {message: 'La dirección de tu registro no se puede cambiar.'});
  }
  return found;
}

function changeAddress(call: Call) {
  const found = findOwnAddress(call);
  found.address = {...readAddress(call.body.address as AddressMX), uuid: found.address.uuid};
  replaceDefaultAddress(found.address, addressesOf(call.user));
}

function deleteAddress(call: Call) {
  const found = findOwnAddress(call);
  const held = addressesOf(call.user);
  held.addresses = held.addresses.filter(other => other !== found);
}

const getPlace = ({query}: Call) => ({
  addressMX:
    findPlace(String(query.placeId)) ?? refuse(404, {message: 'No encontramos esa dirección.'}),
});

/**
 * The kinds of token that allow an address search. During the sign-up, users have another kind than
 * afterwards.
 */
const ADDRESS_SEARCH_ACCESS: AuthAction[] = ['API', 'SIGNUP'];

export const operations = [
  get(
    'address/autocomplete',
    ({query}) => ({addresses: suggestPlaces(query.input ?? '')}),
    ADDRESS_SEARCH_ACCESS,
  ),
  get('address', getPlace, ADDRESS_SEARCH_ACCESS),
  get('addresses', ({user}) => addressesOf(user)),
  post('address', addAddress),
  put('address/:uuid', changeAddress),
  del('address/:uuid', deleteAddress),
];
