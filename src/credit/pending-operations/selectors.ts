import type {RootState} from '#/core/state';

/**
 * Whether an operation of this kind is unconfirmed. Without `idOrSubject`, any operation of the kind counts.
 */
export const getIsUnconfirmed = (
  {pendingOperations}: RootState,
  kind: string,
  idOrSubject?: string | null,
): boolean =>
  pendingOperations.some(
    ({kind: name, id, subject, isInFlight, succeededAt}) =>
      name === kind &&
      !isInFlight &&
      !succeededAt &&
      (idOrSubject === undefined || idOrSubject === id || idOrSubject === subject),
  );
