import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getMarketplace = ({marketplace}: RootState) => marketplace;

/** By which the marketplace knows who shops. */
export const getShopperUuid = ({auth, bootstrap}: RootState): string =>
  bootstrap.payload?.user?.uuid || auth.temporaryUserUuid || '';

/** Whether a purchase goes to the first saved address, which is then confirmed at the checkout. */
export const getShouldSkipAddressScreen = (state: RootState): boolean =>
  isExperimentOn(state, 'skip_address_entry_screen');
