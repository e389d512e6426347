/** Reports unexpected errors to the developers. */
export const crashReports = {
  /** Starts to report errors that nothing catches. */
  start() {},
  recordError(error: Error) {
    console.error(error);
  },
  setUserId(_userId: string) {},
};
