import {AppState, type AppStateStatus} from 'react-native';
import {createChannels} from '#/app/notifications/channels';
import {emitAnalyticEventAction} from '#/core/analytics';
import {cameToFront} from '#/core/cameToFront';
import {navigateBack} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {storeReference} from '#/core/storeReference';
import {afterPaint} from '#/platform/afterPaint';
import {appEvents} from '#/platform/appEvents';
import {cardPayments} from '#/platform/cardPayments';
import {crashReports} from '#/platform/crashReports';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {fraudSignals} from '#/platform/fraudSignals';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {tracking} from '#/platform/tracking';
import {addAdvertisingId} from '#/session/auth/actions';

/** The value of the two app events that report the tracking permission. */
const TRACKING_EVENT_VALUE = 14;

/** On iOS, tracking must not start before the user has answered the system's prompt. */
async function requestTrackingPermission() {
  const previousStatus = await tracking.checkPermission();
  const status =
    previousStatus === 'undetermined'
      ? await tracking.requestPermission().catch(() => previousStatus)
      : previousStatus;
  const isAllowed = status === 'granted';
  await appEvents.setTrackingAllowed(isAllowed);
  await appEvents.start();
  if (isAllowed || status !== previousStatus) {
    const name = isAllowed ? 'Initialized' : 'Denied';
    await appEvents.logEvent(name, TRACKING_EVENT_VALUE, {type: 'ios'});
  }
}

async function readAdvertisingId() {
  const id = await tracking.getAdvertisingId();
  // Android has no prompt for tracking. Instead, users turn off the advertising id.
  if (devicePlatformIs('android')) {
    await appEvents.setTrackingAllowed(id !== null);
  }
  if (id) {
    storeReference.dispatch(addAdvertisingId(id));
  }
}

async function configurePlatformSpecificSettings() {
  if (devicePlatformIs('ios')) {
    await requestTrackingPermission().catch(reportError);
  } else {
    appEvents.start();
  }
  readAdvertisingId().catch(reportError);
  fraudSignals.start();
  hardwareBackButton.subscribe(navigateBack);
}

function trackAppState() {
  let current: AppStateStatus | undefined;
  const track = (state: AppStateStatus) => {
    if (state !== current) {
      if (state === 'active' && current) {
        storeReference.dispatch(cameToFront());
      }
      current = state;
      storeReference.dispatch(emitAnalyticEventAction({name: 'APP_STATE_CHANGE', params: {state}}));
    }
  };
  track(AppState.currentState);
  AppState.addEventListener('change', track);
}

/** Starts the third-party services, such as crash reports, after the first screen has appeared. */
export async function startServices() {
  await afterPaint();
  try {
    crashReports.start();
    cardPayments.start();
    createChannels();
    await configurePlatformSpecificSettings();
    trackAppState();
  } catch (error) {
    reportError(error);
  }
}
