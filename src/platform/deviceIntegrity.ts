/** A token that the back end has Google decode, or the code of the error if the phone got none. */
export type IntegrityToken = {token: string} | {tokenError: string};

/**
 * Google's check that neither the app nor the phone has been tampered with. Only Android phones have
 * it. The back end decides what follows from the result.
 */
export const deviceIntegrity = {
  isAvailable: false,
  /** Optional: prepares the first token in advance, because that takes up to ten seconds. */
  prepare() {},
  /** Requests a token that is only valid for this text. If `canRetry` is set, another try may succeed. */
  requestToken: async (_text: string): Promise<IntegrityToken & {canRetry?: boolean}> => ({
    tokenError: 'NOT_AVAILABLE',
  }),
};
