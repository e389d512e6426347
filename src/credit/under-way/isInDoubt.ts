import type {RootState} from '#/core/state';

/** Whether nobody can tell yet what became of something that was asked for. */
export const isInDoubt = ({underWay}: RootState, kind: string, subject?: string): boolean =>
  underWay.some(
    undertaking =>
      undertaking.kind === kind && undertaking.subject === subject && !undertaking.isAsking,
  );
