import {crashReports} from '#/platform/crashReports';

/**
 * Wraps the calls to an outside service. If the service has no settings, they do nothing; if they
 * fail, the error is reported and the app continues.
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
