/** Settings that developers can change without a new version of the app. A browser has none. */
export const remoteConfiguration = {
  /** Requests the values. Also resolves if that fails. */
  async initialize(): Promise<void> {},
};
