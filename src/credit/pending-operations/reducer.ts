import {createReducer} from '@reduxjs/toolkit';
import * as actions from './actions';
import * as purchaseActions from './signedPurchases';

type PendingOperationsState = actions.PendingOperation[];

declare module '#/core/state' {
  interface RootState {
    pendingOperations: PendingOperationsState;
    signedPurchases: purchaseActions.SignedPurchase[];
  }
}

const removeOperation = (state: PendingOperationsState, {kind, id}: {kind: string; id: string}) =>
  state.filter(operation => operation.kind !== kind || operation.id !== id);

export const pendingOperationsReducer = createReducer([] as PendingOperationsState, builder => {
  builder
    .addCase(actions.setPendingOperation, (state, {payload}) => [
      ...removeOperation(state, payload),
      payload,
    ])
    .addCase(actions.removePendingOperation, (state, {payload}) => removeOperation(state, payload))
    .addCase(actions.loadedPendingOperations, (_, {payload}) => payload.operations);
});

export const signedPurchasesReducer = createReducer(
  [] as purchaseActions.SignedPurchase[],
  builder => {
    builder
      .addCase(purchaseActions.addSignedPurchase, (state, {payload}) => {
        state.push(payload);
      })
      .addCase(purchaseActions.updateSignedPurchase, (state, {payload}) =>
        state.map(purchase =>
          purchase.loanUuid === payload.loanUuid ? {...purchase, ...payload} : purchase,
        ),
      )
      .addCase(purchaseActions.removeSignedPurchase, (state, {payload}) =>
        state.filter(({loanUuid}) => loanUuid !== payload),
      )
      .addCase(actions.loadedPendingOperations, (_, {payload}) => payload.purchases);
  },
);
