import {fetchAndActivate, getRemoteConfig} from '@react-native-firebase/remote-config';
import {hasFirebase} from '#/platform/hasFirebase';

const MINIMUM_FETCH_INTERVAL_MS = 900;

export const remoteConfiguration = {
  async initialize(): Promise<void> {
    if (!hasFirebase) {
      return;
    }
    try {
      const remoteConfig = getRemoteConfig();
      remoteConfig.defaultConfig = {};
      remoteConfig.settings = {
        ...remoteConfig.settings,
        minimumFetchIntervalMillis: MINIMUM_FETCH_INTERVAL_MS,
      };
      console.log('remote config activated', await fetchAndActivate(remoteConfig));
    } catch (error) {
      console.log('Error fetching config values', error);
    }
  },
};
