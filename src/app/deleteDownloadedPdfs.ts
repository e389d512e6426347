import {call} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {deletePdfs} from '#/platform/pdfFiles';

/** Deletes downloaded contracts when the app starts and after a logout. */
export function* deleteDownloadedPdfs() {
  yield* call(() => deletePdfs().catch(reportError));
}
