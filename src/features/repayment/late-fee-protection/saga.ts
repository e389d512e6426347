import * as api from '#/api/payments';
import {apiSaga, fetchRecord, requireResponse} from '#/api/requests';
import {all, call, put, type SagaGenerator, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import {carryOut} from '#/session/carryOut';
import {saveChange} from '#/session/saveChange';
import * as actions from './actions';

function* fetchProtection() {
  const details = yield* requireResponse(api.getLateFeeProtectionDetails);
  yield* put(actions.updatePayload(details));
  return details;
}

/** Returns a text that identifies the card, or 'none' if the protection is off. */
const getProtectionKey = ({isEnabled, selectedCard}: actions.Protection) =>
  isEnabled ? `${selectedCard?.brand} ${selectedCard?.lastFourDigits}` : 'none';

/**
 * Changes late-fee protection. If that fails after the user has left the screen, an alert shows the error.
 */
function* changeProtection(protection: actions.Protection, send: () => SagaGenerator<unknown>) {
  const value = getProtectionKey(protection);
  const change = function* () {
    yield* saveChange({
      subject: 'late-fee protection',
      value,
      send,
      *isSaved() {
        return getProtectionKey(yield* call(fetchProtection)) === value;
      },
      invalidates: ['lateFeeProtection', 'bootstrap', 'accountDetails'],
    });
    yield* put(actions.changedProtection(protection));
  };
  return yield* carryOut({loadingFlag: actions.updateIsLoading}, change);
}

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
