import * as api from '#/api/payments';
import {apiSaga, readFailure, requireResponse} from '#/api/requests';
import {bringUpToDate, invalidateAfter} from '#/core/cachedRecords';
import {all, call, put, type SagaGenerator, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import {changeAndVerify} from '#/session/changeAndVerify';
import {getAccountDetails} from '#/session/featureActions';
import * as actions from './actions';

function* fetchProtection() {
  const details = yield* requireResponse(api.getLateFeeProtectionDetails);
  yield* put(actions.updatePayload(details));
  return details;
}

/** Details that can't be fetched are told of by the screen that would show them. */
function* fetchDetails() {
  try {
    yield* call(fetchProtection);
    return true;
  } catch (error) {
    yield* put(actions.setFailure(readFailure(error)));
    return false;
  }
}

/** Which card it is on with, if it is on. */
const nameCard = ({isEnabled, selectedCard}: actions.Protection) =>
  isEnabled ? `${selectedCard?.brand} ${selectedCard?.lastFourDigits}` : 'none';

/** Who has gone on hears what it is that failed. */
function* changeProtection(wanted: actions.Protection, ask: () => SagaGenerator<unknown>) {
  const isChanged = function* () {
    return nameCard(yield* call(fetchProtection)) === nameCard(wanted);
  };
  const change = function* () {
    yield* invalidateAfter(['lateFeeProtection', 'bootstrap'], () =>
      changeAndVerify(`protection ${nameCard(wanted)}`, ask, isChanged),
    );
    yield* put(actions.changedProtection(wanted));
    yield* put(getAccountDetails());
  };
  const about = translate('account_late_fee_protection');
  return yield* carryOut({loadingFlag: actions.updateIsLoading, about}, change);
}

function* enableLateFeeProtection({
  payload: selectedCard,
}: ReturnType<typeof actions.optInLateFeeProtection>) {
  const screen = getCurrentScreen();
  const ask = () => apiSaga(api.optInLateFeeProtection, selectedCard.uuid);
  const isChanged = yield* changeProtection({isEnabled: true, selectedCard}, ask);
  if (isChanged && isInFront(screen)) {
    navigate({routeName: 'LateFeeProtection'});
  }
}

const disableLateFeeProtection = () =>
  changeProtection({isEnabled: false}, () => apiSaga(api.optOutLateFeeProtection));

export function* lateFeeProtectionSaga() {
  yield* all([
    takeEvery(actions.getLateFeeProtectionDetails, () =>
      bringUpToDate('lateFeeProtection', fetchDetails),
    ),
    takeLeading(actions.optInLateFeeProtection, enableLateFeeProtection),
    takeLeading(actions.optOutLateFeeProtection, disableLateFeeProtection),
  ]);
}
