import type {RootState} from '#/core/state';
import type {PendingOperation} from './actions';
import type {OperationKind} from './operationKinds';

export const getPendingOperations = ({pendingOperations}: RootState) => pendingOperations;

export const findPendingOperation = (
  {pendingOperations}: RootState,
  {name}: OperationKind,
  id: string,
) => pendingOperations.find(operation => operation.kind === name && operation.id === id);

/**
 * Whether an operation is unchanged in the store. If not, another saga has updated, retried or removed it in
 * the meantime.
 */
export const isUnchanged = ({pendingOperations}: RootState, operation: PendingOperation): boolean =>
  pendingOperations.includes(operation);
