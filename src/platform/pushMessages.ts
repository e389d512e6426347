/**
 * A message from the back end to this device. Only messages with a `notification` are visible to the user.
 */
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
  /** True if Firebase, which delivers the messages, is configured. */
  isAvailable: false,

  async register(): Promise<void> {},

  /** Prompts the user for permission if necessary. Returns whether the app may show messages. */
  async requestPermission(): Promise<boolean> {
    return false;
  },

  async hasPermission(): Promise<boolean> {
    return false;
  },

  /**
   * Returns true until the user has been prompted for permission. Always false on Android, which doesn't
   * report this.
   */
  async isPermissionUndetermined(): Promise<boolean> {
    return false;
  },

  /** The token by which the back end can reach this device. */
  async getToken(): Promise<string> {
    return '';
  },

  /** Calls the listener for each message that arrives while the app is in the foreground. */
  subscribe(_onMessage: (message: PushMessage) => void): () => void {
    return () => {};
  },

  /** Deletes the token, so that messages for the previous user don't reach this device. */
  async unregister(): Promise<void> {},
};
