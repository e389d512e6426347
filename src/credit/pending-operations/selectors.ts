import type {RootState} from '#/core/state';

/** Whether nobody can tell what became of something of a kind, or of what has this id or subject. */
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
