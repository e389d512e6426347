import {createAction, createReducer} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {loadedPendingOperations} from './pendingOperations';

/**
 * A purchase whose loan is signed, but whose one-time card is missing. It is stored on the phone with these
 * property names, so don't rename them.
 */
export interface SignedPurchase {
  loanUuid: string;
  merchantUuid: string;
  orderUuid: string;
  /** The merchant's name. */
  title: string;
  amount?: string;
  isInStore: boolean;
  /** Whether a request for the card is in flight. */
  isFetchingCard?: boolean;
}

declare module '#/core/state' {
  interface RootState {
    signedPurchases: SignedPurchase[];
  }
}

/** The loan of a purchase has just been signed. The purchase's card is still missing. */
export const addSignedPurchase = createAction<SignedPurchase>('signedPurchases/ADD');
export const updateSignedPurchase =
  createAction<Pick<SignedPurchase, 'loanUuid' | 'isFetchingCard'>>('signedPurchases/UPDATE');
export const removeSignedPurchase = createAction<string>('signedPurchases/REMOVE');

/** Fetches the one-time card for a purchase, and shows it. The payload is the uuid of the purchase's loan. */
export const getMissingCard = createAction<string>('ott/GET_MISSING_CARD');

export const signedPurchasesReducer = createReducer([] as SignedPurchase[], builder => {
  builder
    .addCase(addSignedPurchase, (state, {payload}) => {
      state.push(payload);
    })
    .addCase(updateSignedPurchase, (state, {payload}) =>
      state.map(purchase =>
        purchase.loanUuid === payload.loanUuid ? {...purchase, ...payload} : purchase,
      ),
    )
    .addCase(removeSignedPurchase, (state, {payload}) =>
      state.filter(({loanUuid}) => loanUuid !== payload),
    )
    .addCase(loadedPendingOperations, (_, {payload}) => payload.purchases);
});

export const findSignedPurchase = (
  {signedPurchases}: RootState,
  loanUuid: string | null | undefined,
): SignedPurchase | undefined => signedPurchases.find(purchase => purchase.loanUuid === loanUuid);

/** Explains that a purchase only lacks its card. */
export const describeMissingCard = ({amount = '', title}: SignedPurchase): string =>
  translate('missing_card_body', {amount, merchantName: title});
