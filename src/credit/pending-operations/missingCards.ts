import {createAction} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import type {PendingOperation} from './actions';

/**
 * The kind of a pending operation for a purchase whose loan is signed, but whose one-time card hasn't been
 * fetched yet. Its id is the loan's uuid, and its subject the merchant.
 */
export const MISSING_CARD = 'card';

/** Gets the card of the purchase with this loan, and shows it. */
export const getMissingCard = createAction<string>('ott/GET_MISSING_CARD');

export const findMissingCard = (
  {pendingOperations}: RootState,
  loanUuid: string | null,
): PendingOperation | undefined =>
  pendingOperations.find(({kind, id}) => kind === MISSING_CARD && id === loanUuid);
