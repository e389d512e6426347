import {takeEvery} from '#/core/effects';
import {deletePdfs} from '#/platform/pdfFiles';
import {appStarted, logOutRequestCompleted} from '#/session/auth/actions';

/** Who closes the app over a contract leaves it on the phone. */
export function* forgetDocuments() {
  yield* takeEvery([appStarted, logOutRequestCompleted], deletePdfs);
}
