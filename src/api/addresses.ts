import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  ADDRESS,
  AUTOCOMPLETE_ADDRESS,
  GET_ADDRESSES,
  makeUrlId,
  POST_ADDRESS,
} from '#/api/endpoints';
import {addedAddress, foundAddress, savedAddresses} from '#/api/responseDefaults';
import type {AddressMX, AddressSuggestion} from '#/api/types/address';

/** `session` groups the requests of one search, from the first letter to the selected address. */
export const autocompleteAddress = (input: string, session: string) =>
  shortTimeout.get<{addresses: AddressSuggestion[]}>(
    AUTOCOMPLETE_ADDRESS,
    {input, session},
    'ADDRESS_AUTOCOMPLETE_REQUEST',
  );

export const getAddress = (placeId: string, session: string) =>
  withDefaults(foundAddress, shortTimeout.get(ADDRESS, {placeId, session}, 'ADDRESS_REQUEST'));

export const getAddresses = () => withDefaults(savedAddresses, shortTimeout.get(GET_ADDRESSES));

export const postAddress = (address: AddressMX) =>
  withDefaults(addedAddress, TavuApiClient.post(POST_ADDRESS, {address, role: 'DELIVERY'}));

export const updateAddress = (address: AddressMX & {uuid: string}) =>
  TavuApiClient.put(makeUrlId('address', address.uuid), {address, role: 'DELIVERY'});

export const deleteAddress = (addressUuid: string) =>
  TavuApiClient.delete(makeUrlId('address', addressUuid));
