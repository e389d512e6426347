import {AppEventsLogger, Settings} from 'react-native-fbsdk-next';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';

const call = outsideService(Boolean(settings.facebookAppId));

export const appEvents = {
  async start(): Promise<void> {
    await call(() => Settings.initializeSDK());
  },
  async setTrackingAllowed(isAllowed: boolean): Promise<void> {
    await call(() => {
      Settings.setAdvertiserIDCollectionEnabled(isAllowed);
      return Settings.setAdvertiserTrackingEnabled(isAllowed);
    });
  },
  async logEvent(name: string, value: number, params: Record<string, string>): Promise<void> {
    await call(() => AppEventsLogger.logEvent(name, value, params));
  },
};
