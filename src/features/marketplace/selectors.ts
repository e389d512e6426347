import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getMarketplace = ({marketplace}: RootState) => marketplace;

/** The uuid that identifies the user to the marketplace. */
export const getShopperUuid = ({auth, bootstrap}: RootState): string =>
  bootstrap.payload?.user?.uuid || auth.temporaryUserUuid || '';

/**
 * Whether purchases start with the first saved address. If so, the user confirms the address in the checkout.
 */
export const getShouldSkipAddressScreen = (state: RootState): boolean =>
  isExperimentOn(state, 'skip_address_entry_screen');
