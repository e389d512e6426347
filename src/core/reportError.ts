import {crashReports} from '#/platform/crashReports';

/** Sends an unexpected failure to crash reporting. The user is shown nothing. */
export function reportError(error: unknown) {
  crashReports.recordError(error instanceof Error ? error : new Error(String(error)));
}
