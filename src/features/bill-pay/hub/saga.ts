import * as api from '#/api/billPay';
import {
  apiSaga,
  executeSaga,
  getErrorMessage,
  handleApiError,
  requireAnswer,
  requireMembers,
  toApiError,
} from '#/api/requests';
import {all, call, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {getCurrentScreen, isOpen, navigate} from '#/core/navigation';
import {whileMarked} from '#/core/whileMarked';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';
import {getBillPayHub} from './selectors';

/** Fetches a list. If that fails, the old one is kept and the user can try again. */
function* fetchList(list: actions.HubList, fetch: () => Generator) {
  try {
    yield* call(fetch);
  } catch (error) {
    yield* put(actions.updateFetchError({list, message: getErrorMessage(error)}));
  }
}

function* getAvailableBillers() {
  const fetch = function* () {
    const answer = yield* requireAnswer(api.getAvailableBillPayHubBillers);
    const {billerProducts} = requireMembers(answer, 'billerProducts');
    yield* put(actions.updateBillPayHubBillers(billerProducts));
  };
  yield* whileMarked(actions.updateIsLoading, () => fetchList('availableBillers', fetch));
}

function* getReminders() {
  yield* fetchList('reminders', function* () {
    const answer = yield* requireAnswer(api.getBillPayHubReminders);
    const {billerProductsToRemind} = requireMembers(answer, 'billerProductsToRemind');
    yield* put(actions.updateBillersToRemind(billerProductsToRemind));
  });
}

function* getBillsToPay() {
  yield* fetchList('bills', function* () {
    const answer = yield* requireAnswer(api.getBillsToPay);
    yield* put(actions.updateBillsToPay(requireMembers(answer, 'billsToPay').billsToPay));
  });
}

/** Saves a biller, and returns to the hub, where its bills appear. */
function* saveNewBiller({payload}: ReturnType<typeof actions.saveNewBiller>) {
  const screen = getCurrentScreen();
  yield* put(actions.updateIsLoading(true));
  yield* put(startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    yield* apiSaga(api.saveBillPayReminder, {...payload, billPayFlowLoanUuid: null});
    yield* put(actions.getAddedBillersToRemind());
    yield* put(actions.getBillsToPay());
    if (isOpen(screen)) {
      navigate({routeName: 'BillPayHub'});
    }
  } catch (error) {
    const refusal = toApiError(error);
    if (isOpen(screen)) {
      yield* put(actions.updateErrorMessage(refusal.getMessage()));
    } else {
      handleApiError(refusal);
    }
  } finally {
    yield* put(actions.updateIsLoading(false));
    yield* put(finishBlockingNetworkRequest());
  }
}

function* deleteReminder({payload: uuid}: ReturnType<typeof actions.goDeleteSelectedReminder>) {
  yield* call(executeSaga, function* () {
    yield* apiSaga(api.deleteBillPayReminder, uuid);
    const {billerProductsToRemind} = yield* select(getBillPayHub);
    const others = billerProductsToRemind?.filter(reminder => reminder.uuid !== uuid) ?? [];
    yield* put(actions.updateBillersToRemind(others));
    yield* put(actions.getAddedBillersToRemind());
    yield* put(actions.getBillsToPay());
  });
}

/** The billers that a person keeps, and the bills that the back end finds for them. */
export function* billPayHubSaga() {
  yield* all([
    takeLatest(actions.getBillPayHubAvailableBillers, getAvailableBillers),
    takeLeading(actions.saveNewBiller, saveNewBiller),
    takeLatest(actions.getAddedBillersToRemind, getReminders),
    takeLatest(actions.getBillsToPay, getBillsToPay),
    takeEvery(actions.goDeleteSelectedReminder, deleteReminder),
  ]);
}
