import notifications, {AndroidImportance, AndroidStyle} from 'react-native-notify-kit';
import {outsideService} from '#/platform/outsideService';
import type {LocalNotification, NotificationChannel} from './localNotifications';

const MAIN_ACTIVITY = 'co.tavu.tavu.MainActivity';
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
          ...(imageUrl && {
            largeIcon: imageUrl,
            style: {type: AndroidStyle.BIGPICTURE, picture: imageUrl, largeIcon: null},
          }),
          pressAction: {id: 'default', launchActivity: MAIN_ACTIVITY},
        },
        ios: {...ios, interruptionLevel: 'active'},
      }),
    );
  },

  async removeAll(): Promise<void> {
    await call(() => notifications.cancelAllNotifications());
  },
};
