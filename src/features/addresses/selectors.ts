import type {AddressMX} from '#/api/types/address';
import type {RootState} from '#/core/state';
import {isOld} from '#/core/upToDate';
import {getIsInDoubt} from '#/credit/under-way/selectors';

export const ADDRESS_CHANGE = 'address';

export const getAddressState = ({address}: RootState) => address;

/** Whether a saved address may read differently by now, or be gone. */
export const isAddressUnsure = (state: RootState, {uuid}: AddressMX): boolean =>
  isOld(state, 'addresses') || getIsInDoubt(state, ADDRESS_CHANGE, uuid);

/** Whether a change is on its way. The list may be fetched meanwhile, and ends the busy mark of both. */
export const getIsChanging = ({underWay}: RootState): boolean =>
  underWay.some(({kind, isAsking}) => kind === ADDRESS_CHANGE && isAsking);

/** The current address as it is saved, if that is sure. */
export function getSelectedAddress(state: RootState): AddressMX | undefined {
  const {address: current, addresses} = state.address;
  const saved = addresses.find(({address}) => address.uuid === current?.uuid)?.address;
  return saved && !isAddressUnsure(state, saved) ? saved : undefined;
}

/** The name that the person signed up with; the recipient, when an address names none. */
export const getProfileName = ({bootstrap}: RootState): string =>
  bootstrap.payload?.userProfile?.displayName ?? '';

export const getProfileAddress = ({bootstrap}: RootState) =>
  bootstrap.payload?.userProfile?.address?.addressMX;
