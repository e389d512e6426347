/** The parameters of the link that opened the app. */
export type LinkParameters = Record<string, unknown>;

export interface AttributionEvent {
  /** The amount in the main unit of the currency, such as pesos. */
  value?: number;
  currency?: string;
  transactionId?: string;
  data?: Record<string, string>;
}

let linkListener: ((parameters: LinkParameters) => void) | undefined;

function reportLink(address: URL) {
  const parameters = Object.fromEntries(address.searchParams);
  if (Object.keys(parameters).length > 0) {
    linkListener?.(parameters);
  }
}

/**
 * The service that passes a link's parameters to the app, and records which link or ad the user came from. In
 * a browser, the parameters are those of the page's own address.
 */
export const attribution = {
  /** Calls `onLink` for every link that opens the app, including the one that started it. */
  subscribe(onLink: (parameters: LinkParameters) => void): () => void {
    linkListener = onLink;
    const {history, location} = window;
    reportLink(new URL(location.href));
    // Removes the parameters from the page's address, so that a reload doesn't open the link again. The
    // origin is needed because a path that begins with `//` would otherwise be read as another host.
    history.replaceState(history.state, '', location.origin + location.pathname);
    return () => {
      linkListener = undefined;
    };
  },

  async setIdentity(_userId: string): Promise<void> {},

  /**
   * Records an event. Names such as "PURCHASE" and "COMPLETE_REGISTRATION" are standard events of the
   * service.
   */
  async logEvent(_name: string, _event: AttributionEvent = {}): Promise<void> {},

  /** Opens a link of the app's own domain inside the app. */
  openLink: async (address: string): Promise<void> => reportLink(new URL(address)),
};
