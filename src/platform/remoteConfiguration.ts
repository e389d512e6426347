/** Values that can be changed while the app is in use. A browser gets none. */
export const remoteConfiguration = {
  /** Resolves once the values were requested, whether they arrived or not. */
  async initialize(): Promise<void> {},
};
