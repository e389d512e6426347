/** The version of the code that is running, and the source of updates. Unknown values are null. */
export interface AppUpdate {
  isEnabled: boolean;
  updateId: string | null;
  channel: string | null;
  runtimeVersion: string | null;
  createdAt: Date | null;
  /** Whether an older version is running because the newest one failed to start. */
  isEmergencyLaunch: boolean;
  /** True if the running code was installed with the app, and not by a later update. */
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

  /** Downloads the newest code. The app uses it from its next start on. */
  async fetch(): Promise<FetchedUpdate> {
    return 'NONE';
  },
};
