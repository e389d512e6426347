/** The service that recognises fraud by how the device is used. Does nothing in a browser. */
export const fraudSignals = {
  start() {},
  setUserId(_userId: string) {},
  /** Sends what has been collected so far. */
  upload() {},
};
