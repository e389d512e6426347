import notifications, {AndroidImportance, AndroidStyle} from 'react-native-notify-kit';
import {outsideService} from '#/platform/outsideService';
import type {LocalNotification, NotificationChannel} from './localNotifications';

/** The Android activity that shows the app as the user has left it. */
const ENTRY_ACTIVITY = 'co.tavu.modules.EntryActivity';
const call = outsideService(true);

export const localNotifications = {
  async createChannel(channel: NotificationChannel): Promise<void> {
    await call(() =>
      notifications.createChannel({
        ...channel,
        importance: AndroidImportance.HIGH,
        vibration: true,
      }),
    );
  },

  async display({android: {imageUrl, ...android}, ios, ...texts}: LocalNotification) {
    await call(() =>
      notifications.displayNotification({
        ...texts,
        android: {
          ...android,
          // Without this style, Android cuts the text off after one line.
          ...(texts.body && {style: {type: AndroidStyle.BIGTEXT, text: texts.body}}),
          ...(imageUrl && {
            largeIcon: imageUrl,
            style: {type: AndroidStyle.BIGPICTURE, picture: imageUrl, largeIcon: null},
          }),
          pressAction: {id: 'default', launchActivity: ENTRY_ACTIVITY},
        },
        ios: {...ios, interruptionLevel: 'active'},
      }),
    );
  },

  async removeAll(): Promise<void> {
    await call(() => notifications.cancelAllNotifications());
  },
};
