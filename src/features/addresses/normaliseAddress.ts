import type {AddressMX} from '#/api/types/address';
import {getAddressLines} from '#/localisation/getAddressLines';

/**
 * Returns an address as a text, for comparisons. The text ignores spaces and the borough, because the back
 * end trims addresses and fills in the borough.
 */
export const normaliseAddress = (address: AddressMX): string =>
  [
    address.addressedTo,
    ...getAddressLines({...address, delegation: ''}),
    Boolean(address.predetermined),
  ]
    .join()
    .replace(/\s/g, '')
    .toUpperCase();
