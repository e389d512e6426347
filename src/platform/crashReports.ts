/** Unexpected failures, for the people who mend them. */
export const crashReports = {
  recordError(error: Error) {
    console.error(error);
  },
  setUserId(_userId: string) {},
};
