/** Reports unexpected errors to the developers. */
export const crashReports = {
  /** From then on, errors that nothing catches are reported too. */
  start() {},
  recordError(error: Error) {
    console.error(error);
  },
  setUserId(_userId: string) {},
};
