import * as api from '#/api/payments';
import {apiSaga, executeWhileMarked, getErrorMessage} from '#/api/requests';
import {all, call, put, type SagaGenerator, select, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {bringUpToDate, whileTouching} from '#/core/upToDate';
import type {Undertaking} from '#/credit/under-way/actions';
import {followDoubts, mayBegin, undertake} from '#/credit/under-way/undertake';
import {translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import {getAccountDetails} from '#/session/handover';
import * as actions from './actions';
import {fetchProtection, protectionChanges} from './protectionChanges';

/** There is one protection, and one change to it at a time. */
const PROTECTION = 'protection';

/** Details that can't be fetched are told of by the screen that would show them. */
function* fetchDetails() {
  try {
    yield* call(fetchProtection);
    return true;
  } catch (error) {
    yield* put(actions.setErrorMessage(getErrorMessage(error)));
    return false;
  }
}

type Change = Pick<Undertaking, 'title' | 'amount' | 'facts'>;

/** Switches it on or off, and then does what follows, unless nobody can tell whether it is made. */
function* changeProtection(
  change: Change,
  ask: () => SagaGenerator<unknown>,
  goOn: () => void = () => {},
) {
  const request = {...change, id: PROTECTION, subject: PROTECTION};
  const make = function* () {
    if (!(yield* call(mayBegin, protectionChanges, PROTECTION))) {
      return;
    }
    const {isMade} = yield* whileTouching(['lateFeeProtection', 'bootstrap'], () =>
      undertake(protectionChanges, request, ask),
    );
    yield* put(getAccountDetails());
    if (isMade) {
      goOn();
    }
  };
  yield* executeWhileMarked(actions.updateIsLoading, () => duringSession(make));
}

function* enableLateFeeProtection({
  payload: {lastFourDigits, uuid},
}: ReturnType<typeof actions.optInLateFeeProtection>) {
  const screen = getCurrentScreen();
  const change = {
    title: translate('account_late_fee_protection'),
    amount: `**${lastFourDigits}`,
    facts: {lastFourDigits},
  };
  yield* call(
    changeProtection,
    change,
    () => apiSaga(api.optInLateFeeProtection, uuid),
    () => isInFront(screen) && navigate({routeName: 'LateFeeProtection'}),
  );
}

const getDetails = ({lateFeeProtection}: RootState) => lateFeeProtection.payload;

function* disableLateFeeProtection() {
  const details = yield* select(getDetails);
  const wish = details?.optOutAlert.actionLabel ?? '';
  const title = `${translate('account_late_fee_protection')}: ${wish}`;
  yield* call(changeProtection, {title}, () => apiSaga(api.optOutLateFeeProtection));
}

export function* lateFeeProtectionSaga() {
  yield* all([
    takeEvery(actions.getLateFeeProtectionDetails, () =>
      executeWhileMarked(actions.updateIsLoading, () =>
        bringUpToDate('lateFeeProtection', fetchDetails),
      ),
    ),
    takeLeading(actions.optInLateFeeProtection, enableLateFeeProtection),
    takeLeading(actions.optOutLateFeeProtection, disableLateFeeProtection),
    call(followDoubts, protectionChanges),
  ]);
}
