/** Reports unexpected errors to the developers. */
export const crashReports = {
  recordError(error: Error) {
    console.error(error);
  },
  setUserId(_userId: string) {},
};
