/** A message from the back end to this device. Without a `notification`, the user sees nothing. */
export interface PushMessage {
  messageId?: string;
  notification?: {
    title?: string;
    body?: string;
    event?: string;
    android?: {
      channelId?: string;
      smallIcon?: string;
      imageUrl?: string;
      color?: string;
      sound?: string;
    };
    ios?: {sound?: string};
  };
}

/** Messages from the back end to the device. A browser receives none. */
export const pushMessages = {
  /** Whether the service is configured. */
  isAvailable: false,

  async register(): Promise<void> {},

  /** Prompts the user if necessary. Returns whether messages may be shown. */
  async requestPermission(): Promise<boolean> {
    return false;
  },

  async hasPermission(): Promise<boolean> {
    return false;
  },

  /** Whether the user has not been prompted yet. Always false on Android, which doesn't report it. */
  async isPermissionUndetermined(): Promise<boolean> {
    return false;
  },

  /** The token by which the back end can reach this device. */
  async getToken(): Promise<string> {
    return '';
  },

  /** Calls back for messages that arrive while the app is in the foreground. */
  subscribe(_onMessage: (message: PushMessage) => void): () => void {
    return () => {};
  },

  /** Calls back for messages that arrive while the app is in the background or closed. */
  subscribeInBackground(_onMessage: () => Promise<unknown>): void {},

  /**
   * Deletes the token, so that messages for the previous user don't reach this device. Returns false if
   * that failed, for example without a network connection.
   */
  async unregister(): Promise<boolean> {
    return true;
  },
};
