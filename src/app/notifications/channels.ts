import {localNotifications, type NotificationChannel} from '#/platform/localNotifications';

export const GENERAL_CHANNEL = 'co.co.tavu';

/** Android's notification channels. Don't change the ids, because the back end uses them in its messages. */
const CHANNELS: NotificationChannel[] = [
  {
    id: GENERAL_CHANNEL,
    name: 'Notificaciones Tavu',
    description: 'Grouping of Tavu related notifications',
    sound: 'default',
  },
  {
    id: 'co.co.tavu.mm_notification.wav',
    name: 'Notificaciones de pagos atrasados',
    description: 'Notificaciones de pagos atrasados',
    sound: 'mm_notification',
  },
  {
    id: 'co.co.tavu.gamevideo_success_light.wav',
    name: 'Notificaciones de incremento de crédito',
    description: 'Notificaciones de incremento de crédito',
    sound: 'gamevideo_success_light',
  },
];

export async function createChannels() {
  for (const channel of CHANNELS) {
    await localNotifications.createChannel(channel);
  }
}
