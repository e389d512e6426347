import * as api from '#/api/payments';
import {apiSaga, executeSaga, getErrorMessage, requireAnswer, requireMembers} from '#/api/requests';
import {all, call, put, takeLatest, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {whileMarked} from '#/core/whileMarked';
import {bootstrap} from '#/session/bootstrap/actions';
import {getAccountDetails} from '#/session/handover';
import * as actions from './actions';

/** Runs the work with the busy flag set. An alert shows any error. */
const whileLoading = (work: () => Generator) =>
  whileMarked(actions.updateIsLoading, () => executeSaga(work));

/** If the details can't be loaded, the screen that shows them says so. */
function* fetchLateFeeProtectionDetails() {
  try {
    const answer = yield* requireAnswer(api.getLateFeeProtectionDetails);
    const details = requireMembers(answer, 'lateFeesAvoidedContainer', 'optOutAlert');
    yield* put(actions.updatePayload(details));
  } catch (error) {
    yield* put(actions.setErrorMessage(getErrorMessage(error)));
  }
}

function* enableLateFeeProtection({
  payload: card,
}: ReturnType<typeof actions.optInLateFeeProtection>) {
  const screen = getCurrentScreen();
  yield* call(whileLoading, function* () {
    yield* apiSaga(api.optInLateFeeProtection, card.uuid);
    yield* put(bootstrap());
    yield* call(fetchLateFeeProtectionDetails);
    yield* put(getAccountDetails());
    if (getCurrentScreen()?.key === screen?.key) {
      navigate({routeName: 'LateFeeProtection'});
    }
  });
}

function* disableLateFeeProtection() {
  yield* call(whileLoading, function* () {
    yield* apiSaga(api.optOutLateFeeProtection);
    yield* put(bootstrap());
    yield* put(getAccountDetails());
    yield* call(fetchLateFeeProtectionDetails);
  });
}

export function* lateFeeProtectionSaga() {
  yield* all([
    takeLatest(actions.getLateFeeProtectionDetails, () =>
      whileLoading(fetchLateFeeProtectionDetails),
    ),
    takeLeading(actions.optInLateFeeProtection, enableLateFeeProtection),
    takeLeading(actions.optOutLateFeeProtection, disableLateFeeProtection),
  ]);
}
