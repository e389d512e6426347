import {createReducer} from '@reduxjs/toolkit';
import * as actions from './actions';

type PendingOperationsState = actions.PendingOperation[];

declare module '#/core/state' {
  interface RootState {
    pendingOperations: PendingOperationsState;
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
    .addCase(actions.loadedPendingOperations, (state, {payload}) => [
      ...payload.filter(loaded => !state.some(({id}) => id === loaded.id)),
      ...state,
    ]);
});
