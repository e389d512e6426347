import type {RootState} from '#/core/state';

/**
 * Whether the outcome of an operation of this kind is unknown. Without an id or a subject, any operation of
 * the kind counts.
 */
export const getIsUnconfirmed = (
  {pendingOperations}: RootState,
  kind: string,
  idOrSubject?: string | null,
): boolean =>
  pendingOperations.some(
    ({kind: name, id, subject, isAsking}) =>
      name === kind &&
      !isAsking &&
      (idOrSubject === undefined || idOrSubject === id || idOrSubject === subject),
  );
