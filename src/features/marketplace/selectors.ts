import type {RootState} from '#/core/state';
import {getIsInDoubt} from '#/credit/under-way/selectors';
import {isExperimentOn} from '#/session/experiments';

export const getMarketplace = ({marketplace}: RootState) => marketplace;

/** Whether the cart may have been ordered, though no answer said so. */
export const getIsOrderInDoubt = (state: RootState): boolean =>
  getIsInDoubt(state, 'order', state.marketplace.cartId);

/** By which the marketplace knows who shops. */
export const getShopperUuid = ({auth, bootstrap}: RootState): string =>
  bootstrap.payload?.user?.uuid || auth.temporaryUserUuid || '';

/** Whether a purchase goes to the first saved address, which is then confirmed at the checkout. */
export const getShouldSkipAddressScreen = (state: RootState): boolean =>
  isExperimentOn(state, 'skip_address_entry_screen');
