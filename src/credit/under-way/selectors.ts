import type {RootState} from '#/core/state';

/** Whether nobody can tell yet what became of something of a kind, or of a certain one. */
export const getIsInDoubt = ({underWay}: RootState, kind: string, id?: string | null): boolean =>
  underWay.some(
    undertaking =>
      undertaking.kind === kind &&
      !undertaking.isAsking &&
      (id === undefined || undertaking.id === id),
  );
