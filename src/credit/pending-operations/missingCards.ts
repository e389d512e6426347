import {createAction} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import type {PendingOperation} from './actions';

/**
 * What the record calls a purchase whose loan is signed, and whose one-time card isn't there yet. It
 * stands under the loan's uuid, with the merchant as its subject, until the person has the card.
 */
export const MISSING_CARD = 'card';

/** Gets the card of the purchase with this loan, and shows it. */
export const getMissingCard = createAction<string>('ott/GET_MISSING_CARD');

export const findMissingCard = (
  {pendingOperations}: RootState,
  loanUuid: string | null,
): PendingOperation | undefined =>
  pendingOperations.find(({kind, id}) => kind === MISSING_CARD && id === loanUuid);
