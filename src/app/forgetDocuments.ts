import {call} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {deletePdfs} from '#/platform/pdfFiles';

/** As the app starts, and after each session. Who closes the app over a contract leaves it on the phone. */
export function* forgetDocuments() {
  yield* call(() => deletePdfs().catch(reportError));
}
