import type {AddressMX, AddressWithRole} from '#/api/types/address';
import type {RootState} from '#/core/state';

const NO_ADDRESSES: AddressWithRole[] = [];

export const getAddressState = ({address}: RootState) => address;

export const getSavedAddresses = ({address}: RootState): AddressWithRole[] =>
  address.addresses ?? NO_ADDRESSES;

/** Returns the address that is selected in the list of delivery addresses. */
export const getSelectedAddress = (state: RootState): AddressMX | undefined =>
  getSavedAddresses(state).find(({address}) => address.uuid === state.address.selectedUuid)
    ?.address;

/** Returns the user's name from the sign-up. Addresses without a recipient are sent to this name. */
export const getProfileName = ({bootstrap}: RootState): string =>
  bootstrap.payload?.userProfile?.displayName ?? '';

export const getProfileAddress = ({bootstrap}: RootState) =>
  bootstrap.payload?.userProfile?.address?.addressMX;
