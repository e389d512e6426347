import type {AddressMX} from '#/api/types/address';
import {getAddressLines} from '#/localisation/getAddressLines';

/** How an address reads, by which it is found. The back end trims it, and fills in the borough. */
export const normaliseAddress = (address: AddressMX): string =>
  [
    address.addressedTo,
    ...getAddressLines({...address, delegation: ''}),
    Boolean(address.predetermined),
  ]
    .join()
    .replace(/\s/g, '')
    .toUpperCase();
