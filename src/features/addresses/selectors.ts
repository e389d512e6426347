import type {AddressMX, AddressWithRole} from '#/api/types/address';
import type {RootState} from '#/core/state';

const NONE: AddressWithRole[] = [];

export const getAddressState = ({address}: RootState) => address;

export const getSavedAddresses = ({address}: RootState): AddressWithRole[] =>
  address.addresses ?? NONE;

export const findAddress = (state: RootState, uuid?: string): AddressMX | undefined =>
  getSavedAddresses(state).find(({address}) => address.uuid === uuid)?.address;

/** The current address as it is saved, if it is. */
export const getSelectedAddress = (state: RootState): AddressMX | undefined =>
  findAddress(state, state.address.address?.uuid);

/** The name that the person signed up with; the recipient, when an address names none. */
export const getProfileName = ({bootstrap}: RootState): string =>
  bootstrap.payload?.userProfile?.displayName ?? '';

export const getProfileAddress = ({bootstrap}: RootState) =>
  bootstrap.payload?.userProfile?.address?.addressMX;
