import {createAction} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import type {PendingOperation} from './actions';

/**
 * The kind of a pending operation that fetches the one-time card for a purchase, after the purchase's loan
 * was signed. The operation's id is the loan's uuid, and its subject is the merchant.
 */
export const MISSING_CARD = 'card';

/** Fetches the one-time card for a purchase, and shows it. The payload is the uuid of the purchase's loan. */
export const getMissingCard = createAction<string>('ott/GET_MISSING_CARD');

export const findMissingCard = (
  {pendingOperations}: RootState,
  loanUuid: string | null,
): PendingOperation | undefined =>
  pendingOperations.find(({kind, id}) => kind === MISSING_CARD && id === loanUuid);
