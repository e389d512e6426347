import * as Updates from 'expo-updates';
import type {AppUpdate, FetchedUpdate} from './appUpdates';

export const appUpdates = {
  current: Updates as AppUpdate,

  async fetch(): Promise<FetchedUpdate> {
    const {isNew, isRollBackToEmbedded} = await Updates.fetchUpdateAsync();
    if (isNew) {
      return 'NEW';
    }
    return isRollBackToEmbedded ? 'ROLLED_BACK' : 'NONE';
  },
};
