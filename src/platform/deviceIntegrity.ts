/**
 * A token for the back end, which lets Google decode it. If the phone received no token, an error code
 * instead.
 */
export type IntegrityToken = {token: string} | {tokenError: string};

/**
 * Google's check that neither the app nor the phone has been tampered with. It only exists on Android. The
 * back end evaluates the result.
 */
export const deviceIntegrity = {
  isAvailable: false,
  /** Prepares the first token in advance, because that takes up to ten seconds. Calling this is optional. */
  prepare() {},
  /**
   * Requests a token that is only valid for this text. If `canRetry` is true, a second request may succeed.
   */
  requestToken: async (_text: string): Promise<IntegrityToken & {canRetry?: boolean}> => ({
    tokenError: 'NOT_AVAILABLE',
  }),
};
