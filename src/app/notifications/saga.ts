import {ApiError} from '#/api/errors';
import {apiSaga} from '#/api/requests';
import {upsertNotificationToken} from '#/api/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {all, buffers, call, eventChannel, put, take, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {localNotifications} from '#/platform/localNotifications';
import {type PushMessage, pushMessages} from '#/platform/pushMessages';
import {loggedIn, logOutRequestCompleted} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {notificationCapabilityUpdate} from '#/session/handover';
import {pollDuringSession} from '#/session/pollDuringSession';
import {GENERAL_CHANNEL} from './channels';

const BRAND_BLUE = '#067BF2';

/** Sends the back end the device's push token. */
function* updateNotificationToken() {
  if (!pushMessages.isAvailable) {
    return;
  }
  yield* call(pushMessages.register);
  if (!(yield* call(pushMessages.requestPermission))) {
    yield* put(emitAnalyticEventAction({name: 'PUSH_PERMISSION_DENIED'}));
    console.log('Notification permission not granted');
    return;
  }
  yield* put(emitAnalyticEventAction({name: 'PUSH_HAS_PERMISSION'}));
  const token = yield* call(pushMessages.getToken);
  try {
    yield* apiSaga(upsertNotificationToken, token);
    yield* put(notificationCapabilityUpdate());
  } catch (error) {
    if (!(error instanceof ApiError)) {
      throw error;
    }
    console.log('Error setting notification token', error.getMessage());
  }
}

function* unregisterDeviceForRemoteMessages() {
  if (pushMessages.isAvailable) {
    yield* call(pushMessages.unregister);
  }
}

/** A logout also ends a registration that is still under way, such as one waiting for an answer. */
function* followSession({type}: {type: string}) {
  yield* call(type === loggedIn.type ? updateNotificationToken : unregisterDeviceForRemoteMessages);
}

/** While the app is in the foreground, the system doesn't show messages itself. */
function* sendLocalNotification({messageId, notification}: PushMessage) {
  if (!notification) {
    return;
  }
  const {title, body, event, android, ios} = notification;
  yield* call(localNotifications.display, {
    id: messageId,
    title,
    body,
    android: {
      channelId: android?.channelId ?? GENERAL_CHANNEL,
      smallIcon: android?.smallIcon ?? 'ic_notification',
      color: android?.color ?? BRAND_BLUE,
      sound: android?.sound ?? 'default',
      imageUrl: android?.imageUrl,
    },
    ios: {sound: ios?.sound ?? 'default'},
  });
  console.log('Notification shown', messageId);
  if (event) {
    reportError(new Error(`Unsupported Push event: ${event} received`));
  }
}

function* listenToPushNotifications() {
  if (!(yield* call(pushMessages.hasPermission))) {
    return;
  }
  const messages = eventChannel<PushMessage>(pushMessages.subscribe, buffers.expanding());
  try {
    while (true) {
      const message = yield* take(messages);
      yield* call(sendLocalNotification, message);
      yield* put(bootstrap());
    }
  } finally {
    messages.close();
  }
}

export function* watchPushMessages() {
  yield* all([
    takeLatest([loggedIn, logOutRequestCompleted], followSession),
    call(pollDuringSession, notificationCapabilityUpdate, listenToPushNotifications),
  ]);
}
