/** The service that tells people from fraudsters by how they use the device. Not in a browser. */
export const fraudSignals = {
  start() {},
  setUserId(_userId: string) {},
  /** Sends what has been collected so far. */
  upload() {},
};
