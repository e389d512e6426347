import type {RootState} from '#/core/state';

/** Whether the person has no credit, and nothing else that the app could do for them. */
export function getIsRejected({bootstrap}: RootState): boolean {
  const {isRejected, isRejectedButCanUsePayNow} = bootstrap.payload?.applicationState ?? {};
  return Boolean(isRejected && !isRejectedButCanUsePayNow);
}
