import {apiSaga, reportUnlessApiError} from '#/api/requests';
import {upsertNotificationToken} from '#/api/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {cameToFront} from '#/core/cameToFront';
import {
  all,
  buffers,
  call,
  eventChannel,
  put,
  type SagaGenerator,
  take,
  takeLatest,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {localNotifications} from '#/platform/localNotifications';
import {type PushMessage, pushMessages} from '#/platform/pushMessages';
import {loggedIn, logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {pollDuringSession} from '#/session/duringSession';
import {notificationCapabilityUpdate} from '#/session/featureActions';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {GENERAL_CHANNEL} from './channels';

const BRAND_BLUE = '#067BF2';

function* requestPermission() {
  if (yield* call(pushMessages.requestPermission)) {
    yield* put(emitAnalyticEventAction({name: 'PUSH_HAS_PERMISSION'}));
  } else {
    yield* put(emitAnalyticEventAction({name: 'PUSH_PERMISSION_DENIED'}));
    console.log('Notification permission not granted');
  }
}

/** Waits until the user has allowed notifications, in the app's prompt or in the phone's settings. */
function* untilPermitted() {
  while (!(yield* call(pushMessages.hasPermission))) {
    yield* take([cameToFront, notificationCapabilityUpdate]);
  }
}

/** Sends the phone's push token to the back end. Returns false if that failed. */
function* registerToken(): SagaGenerator<boolean> {
  try {
    yield* call(pushMessages.register);
    yield* apiSaga(upsertNotificationToken, yield* call(pushMessages.getToken));
    return true;
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

function* registerWhenPermitted() {
  yield* call(untilPermitted);
  while (!(yield* call(registerToken))) {
    yield* take(cameToFront);
  }
  yield* put(notificationCapabilityUpdate());
}

/** Requests the permission to send notifications, if the user has neither granted nor denied it yet. */
function* requestPermissionIfUndetermined() {
  if (yield* call(pushMessages.isPermissionUndetermined)) {
    yield* call(untilUnlocked);
    yield* call(requestPermission);
  }
}

/** Because of `takeLatest`, a logout also cancels a registration that is in progress. */
function* handleSessionChange({type}: {type: string}) {
  if (type === logOutRequestCompleted.type) {
    yield* call(localNotifications.removeAll);
    yield* call(pushMessages.unregister);
  } else {
    yield* call(type === loggedIn.type ? requestPermission : requestPermissionIfUndetermined);
    yield* call(registerWhenPermitted);
  }
}

/**
 * Shows a push message as a notification, because the system doesn't do so while the app is in the
 * foreground.
 */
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
  yield* call(untilPermitted);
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
  if (!pushMessages.isAvailable) {
    return;
  }
  yield* all([
    takeLatest([loggedIn, resumedSession, logOutRequestCompleted], handleSessionChange),
    call(pollDuringSession, notificationCapabilityUpdate, listenToPushNotifications),
  ]);
}
