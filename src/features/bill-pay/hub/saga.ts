import * as api from '#/api/billPay';
import {apiSaga, executeSaga, fetchRecord, requireResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, put, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isOpen, navigate} from '#/core/navigation';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

function* fetchAvailableBillers() {
  const {billerProducts} = yield* requireResponse(api.getAvailableBillPayHubBillers);
  yield* put(actions.updateBillPayHubBillers(billerProducts));
}

function* fetchReminders() {
  const {billerProductsToRemind} = yield* requireResponse(api.getBillPayHubReminders);
  yield* put(actions.updateBillersToRemind(billerProductsToRemind));
}

function* fetchBillsToPay() {
  const {billsToPay} = yield* requireResponse(api.getBillsToPay);
  yield* put(actions.updateBillsToPay(billsToPay));
}

/**
 * Saves a biller, and returns to the bill-pay hub. If the user closes the screen before the response arrives,
 * the request continues in the background.
 */
function* saveNewBiller({payload}: ReturnType<typeof actions.saveNewBiller>) {
  const screen = getCurrentScreen();
  const isThere = () => isOpen(screen);
  const options = {
    loadingFlag: actions.updateIsLoading,
    isThere,
    setMessage: actions.updateErrorMessage,
    hasLeft: untilScreenClosed,
  };
  yield* put(actions.clearErrorMessage());
  yield* carryOut(options, function* () {
    yield* invalidateAfter(['billers', 'bills'], () =>
      apiSaga(api.saveBillPayReminder, {...payload, billPayFlowLoanUuid: null}),
    );
    if (isThere()) {
      navigate({routeName: 'BillPayHub'});
    }
  });
}

const deleteReminder = ({payload: uuid}: ReturnType<typeof actions.goDeleteSelectedReminder>) =>
  executeSaga(() => invalidateAfter(['billers'], () => apiSaga(api.deleteBillPayReminder, uuid)));

/** Saves and removes billers, and fetches their bills. */
export function* billPayHubSaga() {
  yield* all([
    takeEvery(actions.getBillPayHubAvailableBillers, request =>
      fetchRecord('availableBillers', fetchAvailableBillers, request),
    ),
    takeLeading(actions.saveNewBiller, saveNewBiller),
    takeEvery(actions.getAddedBillersToRemind, request =>
      fetchRecord('billers', fetchReminders, request),
    ),
    takeEvery(actions.getBillsToPay, request => fetchRecord('bills', fetchBillsToPay, request)),
    takeEvery(actions.goDeleteSelectedReminder, deleteReminder),
  ]);
}
