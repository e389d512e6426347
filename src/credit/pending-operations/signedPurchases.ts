import {createAction, createReducer} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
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
