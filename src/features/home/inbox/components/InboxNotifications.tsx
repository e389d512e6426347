import type {InboxNotification} from '#/api/types/home';
import {EmptyNotifications} from './EmptyNotifications';
import {InboxElement} from './InboxElement';

export function InboxNotifications({notifications}: {notifications: InboxNotification[]}) {
  if (notifications.length === 0) {
    return <EmptyNotifications />;
  }
  return notifications.map(notification => (
    <InboxElement key={notification.uuid} notification={notification} />
  ));
}
