import {SessionEnded} from '#/core/sessionEnded';
import {crashReports} from '#/platform/crashReports';

/** Sends an unexpected failure to crash reporting. The user is shown nothing. */
export function reportError(error: unknown) {
  if (error instanceof SessionEnded) {
    return;
  }
  crashReports.recordError(error instanceof Error ? error : new Error(String(error)));
}
