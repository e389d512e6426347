import {crashReports} from '#/platform/crashReports';

/**
 * How the app calls an outside service: not at all while the service lacks its settings, and
 * without ever failing. What goes wrong is reported, and the app goes on.
 *
 *     const call = outsideService(Boolean(settings.branchKey));
 *     const setIdentity = (userId: string) => call(() => branch.setIdentity(userId));
 */
export function outsideService(hasSettings: boolean) {
  return async <Answer>(work: () => Answer | Promise<Answer>): Promise<Answer | undefined> => {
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
