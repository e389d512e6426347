import type {AddressMX, AddressWithRole} from '#/api/types/address';
import {call, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {Kind} from '#/credit/under-way/undertake';
import {AddressType} from './entry/addressTypes';
import {fetchSavedAddresses} from './fetchSavedAddresses';
import {ADDRESS_CHANGE, getAddressState} from './selectors';

const FIELDS = [
  'addressedTo',
  'street',
  'buildingNumber',
  'interiorNumber',
  'colony',
  'city',
  'state',
  'postalCode',
  'reference',
  'deliveryInstructions',
] as const;

const HASH_SIZE = 2 ** 40;

/** The same for two addresses that read the same, and short, to be kept until they are compared. */
export function getFingerprint(address: AddressMX): string {
  const words = FIELDS.map(field => address[field]?.trim().toLowerCase() ?? '');
  return [...words, Boolean(address.predetermined)]
    .join('|')
    .split('')
    .reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % HASH_SIZE, 1)
    .toString(36);
}

/** The saved address that reads like this, if there is one. */
export const findSaved = (addresses: AddressWithRole[], fingerprint?: string) =>
  addresses.find(({address}) => getFingerprint(address) === fingerprint)?.address;

/** What is to be added, changed or deleted. The first two say how the address reads afterwards. */
export const addressChanges: Kind = {
  name: ADDRESS_CHANGE,
  *find({id, facts}) {
    yield* call(fetchSavedAddresses);
    const {addresses} = yield* select(getAddressState);
    const isDone = facts
      ? findSaved(addresses, facts.fingerprint) !== undefined
      : addresses.every(({address}) => address.uuid !== id);
    return isDone || undefined;
  },
  open: () =>
    navigate({routeName: 'EditAddresses', params: {addressType: AddressType.PERSONAL_DETAILS}}),
  openText: 'my_addresses',
};
