import {crashReports} from '#/platform/crashReports';

/**
 * Returns a function that wraps calls to an outside service, such as analytics. If the service isn't
 * configured, the calls do nothing. If a call fails, the error is reported and the app continues.
 *
 *     const call = outsideService(Boolean(settings.branchKey));
 *     const setIdentity = (userId: string) => call(() => branch.setIdentity(userId));
 */
export function outsideService(hasSettings: boolean) {
  return async <Result>(work: () => Result | Promise<Result>): Promise<Result | undefined> => {
    if (!hasSettings) {
      return undefined;
    }
    try {
      return await work();
    } catch (error) {
      crashReports.recordError(error instanceof Error ? error : new Error(String(error)));
      return undefined;
    }
  };
}
