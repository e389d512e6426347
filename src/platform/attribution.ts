/** What the link carried by which the app was opened. */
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
 * The service that leads links to their place in the app, and tells which link or advertisement
 * somebody came from. In a browser the parameters stand in the page's own address.
 */
export const attribution = {
  /** Tells the parameters of every link that opens the app, also of the one that started it. */
  subscribe(onLink: (parameters: LinkParameters) => void): () => void {
    tellLink = onLink;
    const {history, location} = window;
    open(new URL(location.href));
    // Whoever loads the page anew doesn't want to be led there again.
    history.replaceState(history.state, '', location.pathname);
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
