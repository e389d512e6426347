import type {RootState} from '#/core/state';
import type {PendingOperation} from './actions';
import type {OperationKind} from './operationKinds';

export const getPendingOperations = ({pendingOperations}: RootState, {name}: OperationKind) =>
  pendingOperations.filter(({kind}) => kind === name);

export const findPendingOperation = (state: RootState, kind: OperationKind, id: string) =>
  getPendingOperations(state, kind).find(operation => operation.id === id);

/**
 * Whether an operation is unchanged in the store. If not, another saga has updated, retried or removed it in
 * the meantime.
 */
export const isUnchanged = ({pendingOperations}: RootState, operation: PendingOperation): boolean =>
  pendingOperations.includes(operation);
