import type {RootState} from '#/core/state';

/**
 * Whether the user's application for credit was rejected, and they can't use the app without credit either.
 */
export function getIsRejected({bootstrap}: RootState): boolean {
  const {isRejected, isRejectedButCanUsePayNow} = bootstrap.payload?.applicationState ?? {};
  return Boolean(isRejected && !isRejectedButCanUsePayNow);
}
