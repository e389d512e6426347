import type {AddressMX} from '#/api/types/address';
import {call} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {Kind} from '#/credit/under-way/undertake';
import {getAddressLines} from '#/localisation/getAddressLines';
import {AddressType} from './entry/addressTypes';
import {fetchSavedAddresses} from './fetchSavedAddresses';
import {ADDRESS_CHANGE} from './selectors';

/** How an address reads, by which it is found. The back end trims it, and fills in the borough. */
export const getReading = (address: AddressMX): string =>
  [
    address.addressedTo,
    ...getAddressLines({...address, delegation: ''}),
    Boolean(address.predetermined),
  ]
    .join()
    .replace(/\s/g, '')
    .toUpperCase();

/** An address is added or changed so that it has the `reading`, or deleted if there is none. */
export const addressChanges: Kind = {
  name: ADDRESS_CHANGE,
  *find({id, facts}) {
    const addresses = yield* call(fetchSavedAddresses);
    const isDone = facts
      ? addresses.some(({address}) => getReading(address) === facts.reading)
      : addresses.every(({address}) => address.uuid !== id);
    return isDone || undefined;
  },
  open: () =>
    navigate({routeName: 'EditAddresses', params: {addressType: AddressType.PERSONAL_DETAILS}}),
  openText: 'my_addresses',
};
