import {
  getAnalytics,
  logEvent,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import {hasFirebase} from '#/platform/hasFirebase';
import {outsideService} from '#/platform/outsideService';

const call = outsideService(hasFirebase);

/** Firebase drops longer texts from an event. */
const MAX_TEXT_LENGTH = 100;

const shorten = (_name: string, value: unknown) =>
  typeof value === 'string' ? value.slice(0, MAX_TEXT_LENGTH) : value;

export const analytics = {
  logEvent(name: string, params: Record<string, unknown> = {}) {
    call(() => logEvent(getAnalytics(), name, JSON.parse(JSON.stringify(params), shorten)));
  },
  setUserId(userId: string) {
    call(() => setUserId(getAnalytics(), userId));
  },
  setUserProperties(properties: Record<string, string | null>) {
    call(() => setUserProperties(getAnalytics(), properties));
  },
};
