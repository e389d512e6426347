import {crashReports} from '#/platform/crashReports';

/** Sends an unexpected error to the crash reports. Shows nothing to the user. */
export function reportError(error: unknown) {
  crashReports.recordError(error instanceof Error ? error : new Error(String(error)));
}
