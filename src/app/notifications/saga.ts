import {apiSaga, reportUnlessApiError} from '#/api/requests';
import {upsertNotificationToken} from '#/api/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {cameToFront} from '#/core/cameToFront';
import {
  all,
  buffers,
  call,
  delay,
  eventChannel,
  put,
  type SagaGenerator,
  take,
  takeLatest,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {localNotifications} from '#/platform/localNotifications';
import {plainStorage} from '#/platform/plainStorage';
import {type PushMessage, pushMessages} from '#/platform/pushMessages';
import {appStarted, loggedIn, logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {notificationCapabilityUpdate} from '#/session/featureActions';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {pollDuringSession} from '#/session/pollDuringSession';
import {GENERAL_CHANNEL} from './channels';

const BRAND_BLUE = '#067BF2';
/** In plain storage from a logout on, until the push token is gone. */
const LEFT_TOKEN_KEY = 'push.leftToken';
const PAUSE_MS = 10_000;

/** Asks first: a phone that can't be registered now may be later. */
function* askForPermission() {
  if (yield* call(pushMessages.requestPermission)) {
    yield* put(emitAnalyticEventAction({name: 'PUSH_HAS_PERMISSION'}));
  } else {
    yield* put(emitAnalyticEventAction({name: 'PUSH_PERMISSION_DENIED'}));
    console.log('Notification permission not granted');
  }
}

/** People may allow messages at any time: when they are asked, or in the phone's settings. */
function* waitForPermission() {
  while (!(yield* call(pushMessages.hasPermission))) {
    yield* take([cameToFront, notificationCapabilityUpdate]);
  }
}

/** Tells the back end the device's push token. Returns whether it knows it now. */
function* register(): SagaGenerator<boolean> {
  try {
    yield* call(pushMessages.register);
    yield* apiSaga(upsertNotificationToken, yield* call(pushMessages.getToken));
    return true;
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

function* registerWhenAllowed() {
  yield* call(waitForPermission);
  while (!(yield* call(register))) {
    yield* take(cameToFront);
  }
  yield* put(notificationCapabilityUpdate());
}

/** The app may have been closed before the person was asked. */
function* askIfUnasked() {
  if (yield* call(pushMessages.isPermissionUndetermined)) {
    yield* call(untilUnlocked);
    yield* call(askForPermission);
  }
}

/** Returns whether no token of somebody who has logged out is left. */
async function giveUpLeftToken(): Promise<boolean> {
  if (!(await plainStorage.getItem(LEFT_TOKEN_KEY))) {
    return true;
  }
  const isGone = await pushMessages.unregister();
  // Another may have come meanwhile.
  await localNotifications.removeAll();
  if (isGone) {
    await plainStorage.removeItem(LEFT_TOKEN_KEY);
  }
  return isGone;
}

/** How a session begins. */
const beginnings: Record<string, () => SagaGenerator<void>> = {
  [loggedIn.type]: askForPermission,
  [resumedSession.type]: askIfUnasked,
};

/**
 * The last person's token must be gone before the next one gets theirs. A logout also ends a
 * registration that is still under way, such as one waiting for an answer.
 */
function* followSession({type}: {type: string}) {
  if (type === logOutRequestCompleted.type) {
    yield* call(plainStorage.setItem, LEFT_TOKEN_KEY, 'true');
    yield* call(localNotifications.removeAll);
  }
  while (!(yield* call(giveUpLeftToken))) {
    yield* delay(PAUSE_MS);
  }
  const ask = beginnings[type];
  if (ask) {
    yield* call(ask);
    yield* call(registerWhenAllowed);
  }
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
  yield* call(waitForPermission);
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
  // One that still comes for the last person tells that there is a network.
  pushMessages.subscribeInBackground(giveUpLeftToken);
  yield* all([
    takeLatest([appStarted, loggedIn, resumedSession, logOutRequestCompleted], followSession),
    call(pollDuringSession, notificationCapabilityUpdate, listenToPushNotifications),
  ]);
}
