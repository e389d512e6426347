import {
  getAnalytics,
  logEvent,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import {hasFirebase} from '#/platform/hasFirebase';
import {outsideService} from '#/platform/outsideService';

const call = outsideService(hasFirebase);

export const analytics = {
  logEvent(name: string, params?: Record<string, unknown>) {
    call(() => logEvent(getAnalytics(), name, params));
  },
  setUserId(userId: string) {
    call(() => setUserId(getAnalytics(), userId));
  },
  setUserProperties(properties: Record<string, string | null>) {
    call(() => setUserProperties(getAnalytics(), properties));
  },
};
