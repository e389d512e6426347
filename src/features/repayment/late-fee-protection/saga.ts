import * as api from '#/api/payments';
import {apiSaga, fetchRecord, storeResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, put, type SagaGenerator, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

const fetchProtection = () => storeResponse(actions.updatePayload, api.getLateFeeProtectionDetails);

/** Changes late-fee protection, and shows an error in an alert. Returns whether the change was made. */
const changeProtection = (protection: actions.Protection, send: () => SagaGenerator<unknown>) =>
  carryOut({loadingFlag: actions.updateIsLoading}, function* () {
    yield* invalidateAfter(['lateFeeProtection', 'bootstrap', 'accountDetails'], send);
    yield* put(actions.changedProtection(protection));
  });

function* enableLateFeeProtection({
  payload: selectedCard,
}: ReturnType<typeof actions.optInLateFeeProtection>) {
  const screen = getCurrentScreen();
  const send = () => apiSaga(api.optInLateFeeProtection, selectedCard.uuid);
  const isChanged = yield* changeProtection({isEnabled: true, selectedCard}, send);
  if (isChanged && isInFront(screen)) {
    navigate({routeName: 'LateFeeProtection'});
  }
}

const disableLateFeeProtection = () =>
  changeProtection({isEnabled: false}, () => apiSaga(api.optOutLateFeeProtection));

export function* lateFeeProtectionSaga() {
  yield* all([
    takeEvery(actions.getLateFeeProtectionDetails, request =>
      fetchRecord('lateFeeProtection', fetchProtection, request),
    ),
    takeLeading(actions.optInLateFeeProtection, enableLateFeeProtection),
    takeLeading(actions.optOutLateFeeProtection, disableLateFeeProtection),
  ]);
}
