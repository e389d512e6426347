/** What runs, and where newer code comes from. What isn't known is null. */
export interface AppUpdate {
  isEnabled: boolean;
  updateId: string | null;
  channel: string | null;
  runtimeVersion: string | null;
  createdAt: Date | null;
  /** The newest code didn't start, so that an older one runs. */
  isEmergencyLaunch: boolean;
  /** The code that came with the app runs. */
  isEmbeddedLaunch: boolean;
}

export type FetchedUpdate = 'NEW' | 'ROLLED_BACK' | 'NONE';

/** Updates the app's code without the app store. A browser always has the latest code. */
export const appUpdates = {
  current: {
    isEnabled: false,
    updateId: null,
    channel: null,
    runtimeVersion: null,
    createdAt: null,
    isEmergencyLaunch: false,
    isEmbeddedLaunch: true,
  } as AppUpdate,

  /** Fetches the newest code, which runs from the next start on. */
  async fetch(): Promise<FetchedUpdate> {
    return 'NONE';
  },
};
