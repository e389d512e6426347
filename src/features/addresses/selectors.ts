import type {RootState} from '#/core/state';

export const getAddressState = ({address}: RootState) => address;

/** The name that the person signed up with; the recipient, when an address names none. */
export const getProfileName = ({bootstrap}: RootState): string =>
  bootstrap.payload?.userProfile?.displayName ?? '';

export const getProfileAddress = ({bootstrap}: RootState) =>
  bootstrap.payload?.userProfile?.address?.addressMX;
