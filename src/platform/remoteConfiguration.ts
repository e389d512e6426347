/** Settings that developers can change without a new version of the app. A browser has none. */
export const remoteConfiguration = {
  /** Fetches the settings. Logs an error instead of throwing it. */
  async initialize(): Promise<void> {},
};
