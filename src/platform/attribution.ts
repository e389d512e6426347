/** The parameters of the link that opened the app. */
export type LinkParameters = Record<string, unknown>;

export interface AttributionEvent {
  /** In units of the currency. */
  value?: number;
  currency?: string;
  transactionId?: string;
  data?: Record<string, string>;
}

let linkListener: ((parameters: LinkParameters) => void) | undefined;

function open(address: URL) {
  const parameters = Object.fromEntries(address.searchParams);
  if (Object.keys(parameters).length > 0) {
    linkListener?.(parameters);
  }
}

/**
 * The service that opens links at the right place in the app, and records which link or advertisement
 * brought the user. In a browser, the parameters are in the page's own address.
 */
export const attribution = {
  /** Calls `onLink` for every link that opens the app, including the one that started it. */
  subscribe(onLink: (parameters: LinkParameters) => void): () => void {
    linkListener = onLink;
    const {history, location} = window;
    open(new URL(location.href));
    // Removes the parameters from the page's address, so that a reload doesn't open the link again. The
    // origin is needed because a path that begins with `//` would otherwise be read as another host.
    history.replaceState(history.state, '', location.origin + location.pathname);
    return () => {
      linkListener = undefined;
    };
  },

  async setIdentity(_userId: string): Promise<void> {},

  /** Some names are standard events of the service, such as "PURCHASE" and "COMPLETE_REGISTRATION". */
  async logEvent(_name: string, _event: AttributionEvent = {}): Promise<void> {},

  /** Opens a link of the app's own domain inside the app. */
  openLink: async (address: string): Promise<void> => open(new URL(address)),
};
