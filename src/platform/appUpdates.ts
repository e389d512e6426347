/** The version of the code that is running, and the source of updates. Unknown values are null. */
export interface AppUpdate {
  isEnabled: boolean;
  updateId: string | null;
  channel: string | null;
  runtimeVersion: string | null;
  createdAt: Date | null;
  /** Whether an older version is running because the newest one failed to start. */
  isEmergencyLaunch: boolean;
  /** Whether the code that was installed with the app is running. */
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

  /** Downloads the newest code, which runs from the next start on. */
  async fetch(): Promise<FetchedUpdate> {
    return 'NONE';
  },
};
