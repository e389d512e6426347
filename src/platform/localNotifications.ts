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

/** The notifications that the app itself creates, unlike push messages. Does nothing in a browser. */
export const localNotifications = {
  async createChannel(_channel: NotificationChannel): Promise<void> {},
  async display(_notification: LocalNotification): Promise<void> {},
  /** Removes all of the app's notifications, including push messages that the system has displayed. */
  async removeAll(): Promise<void> {},
};
