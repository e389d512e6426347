/** A kind of notification that users can silence separately in Android's settings. */
export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  /** The name of a sound that is built into the app, or "default". */
  sound: string;
}

export interface LocalNotification {
  id?: string;
  title?: string;
  body?: string;
  android: {
    channelId: string;
    smallIcon: string;
    color: string;
    sound: string;
    imageUrl?: string;
  };
  ios: {sound: string};
}

/** The app's notifications. A browser shows none. */
export const localNotifications = {
  async createChannel(_channel: NotificationChannel): Promise<void> {},
  async display(_notification: LocalNotification): Promise<void> {},
  /** Takes away all that the system shows, also those that it has posted itself. */
  async removeAll(): Promise<void> {},
};
