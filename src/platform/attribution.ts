/** The parameters of the link that opened the app. */
export type LinkParameters = Record<string, unknown>;

export interface AttributionEvent {
  /** In units of the currency. */
  value?: number;
  currency?: string;
  transactionId?: string;
  data?: Record<string, string>;
}

let tellLink: ((parameters: LinkParameters) => void) | undefined;

function open(address: URL) {
  const parameters = Object.fromEntries(address.searchParams);
  if (Object.keys(parameters).length > 0) {
    tellLink?.(parameters);
  }
}

/**
 * The service that opens links at the right place in the app, and knows which link or advertisement
 * a user came from. In a browser, the parameters are in the page's own address.
 */
export const attribution = {
  /** Calls back for every link that opens the app, including the one that started it. */
  subscribe(onLink: (parameters: LinkParameters) => void): () => void {
    tellLink = onLink;
    const {history, location} = window;
    open(new URL(location.href));
    // Reloading the page must not open the link again. A path that begins with `//` is no address of
    // its own.
    history.replaceState(history.state, '', location.origin + location.pathname);
    return () => {
      tellLink = undefined;
    };
  },

  async setIdentity(_userId: string): Promise<void> {},

  /** The service knows some names itself, among them "PURCHASE" and "COMPLETE_REGISTRATION". */
  async logEvent(_name: string, _event: AttributionEvent = {}): Promise<void> {},

  /** Opens a link of the app's own domain inside the app. */
  openLink: async (address: string): Promise<void> => open(new URL(address)),
};
