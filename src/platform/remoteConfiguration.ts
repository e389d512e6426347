/** Values that can be changed while the app is in use. A browser gets none. */
export const remoteConfiguration = {
  /** Ends when the values have been asked for, whether they came or not. */
  async initialize(): Promise<void> {},
};
