/** The service that detects fraud by how the user handles the device. Does nothing in a browser. */
export const fraudSignals = {
  start() {},
  setUserId(_userId: string) {},
  /** Sends the data that the service has collected so far. */
  upload() {},
};
