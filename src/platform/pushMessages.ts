/** A message that the back end sent to this device. One without a notification shows nothing. */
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

/** Messages from the back end to the device. A browser gets none. */
export const pushMessages = {
  /** Whether this installation has push messages at all. */
  isAvailable: false,

  async register(): Promise<void> {},

  /** Asks the user if necessary. Returns whether messages may be shown. */
  async requestPermission(): Promise<boolean> {
    return false;
  },

  async hasPermission(): Promise<boolean> {
    return false;
  },

  /** Whether the person has yet to be asked. Only an iPhone can tell. */
  async isUnasked(): Promise<boolean> {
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

  /** Calls back for messages that arrive while the app is not in front, or doesn't run yet. */
  subscribeBehind(_onMessage: () => Promise<unknown>): void {},

  /**
   * Deletes the token, so that messages for the previous user don't reach this device. Returns whether
   * it is gone: that takes a network.
   */
  async unregister(): Promise<boolean> {
    return true;
  },
};
