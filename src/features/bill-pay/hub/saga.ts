import * as api from '#/api/billPay';
import {apiSaga, fetchRecord, handleApiError, requireResponse} from '#/api/requests';
import type {BillerProductToRemind} from '#/api/types/billPay';
import {recordsOutdated} from '#/core/cachedRecords';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLeading,
  wrapInTask,
} from '#/core/effects';
import {getCurrentScreen, isOpen, navigate} from '#/core/navigation';
import {restoreItem} from '#/core/restoreItem';
import type {RootState} from '#/core/state';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import {carryOut} from '#/session/carryOut';
import {saveChange} from '#/session/saveChange';
import {getPayeeKey} from '../selectors';
import * as actions from './actions';
import {getBillPayHub} from './selectors';

function* fetchAvailableBillers() {
  const {billerProducts} = yield* requireResponse(api.getAvailableBillPayHubBillers);
  yield* put(actions.updateBillPayHubBillers(billerProducts));
}

function* fetchReminders() {
  const {billerProductsToRemind} = yield* requireResponse(api.getBillPayHubReminders);
  yield* put(actions.updateBillersToRemind(billerProductsToRemind));
  return billerProductsToRemind;
}

function* fetchBillsToPay() {
  const {billsToPay} = yield* requireResponse(api.getBillsToPay);
  yield* put(actions.updateBillsToPay(billsToPay));
}

/**
 * Saves or removes a biller, and then refetches the bills. If the response is lost, refetches the saved
 * billers, so that `isChanged` can check whether the request has succeeded.
 */
const changeBillers = wrapInTask(function* (
  subject: string,
  value: 'saved' | 'removed',
  send: () => SagaGenerator<unknown>,
  isChanged: (saved: BillerProductToRemind[]) => boolean,
) {
  try {
    yield* saveChange({
      subject,
      value,
      send,
      *isSaved() {
        return isChanged(yield* call(fetchReminders));
      },
      invalidates: ['billers'],
    });
  } finally {
    // Don't use `recordsChanged`, which would mark bills as possibly paid.
    yield* put(recordsOutdated(['bills']));
  }
});

const getSavedBillers = ({billPayHub}: RootState) => billPayHub.billerProductsToRemind ?? [];

/**
 * Saves a biller, and returns to the bill-pay hub. If the user closes the screen before the response arrives,
 * the request continues in the background.
 */
function* saveNewBiller({payload}: ReturnType<typeof actions.saveNewBiller>) {
  const screen = getCurrentScreen();
  const isThere = () => isOpen(screen);
  const {selectedBillerProduct} = yield* select(getBillPayHub);
  const payee = getPayeeKey(selectedBillerProduct?.title ?? '', payload.accountId);
  const save = () => apiSaga(api.saveBillPayReminder, {...payload, billPayFlowLoanUuid: null});
  const knownUuids = (yield* select(getSavedBillers)).map(({uuid}) => uuid);
  // Two billers may have the same title, for example for top-ups and for bills of the same phone company.
  const isSaved = (saved: BillerProductToRemind[]) =>
    saved.some(
      ({uuid, accountId, billerProduct}) =>
        !knownUuids.includes(uuid) && getPayeeKey(billerProduct.title, accountId) === payee,
    );
  const work = function* () {
    yield* put(actions.clearErrorMessage());
    yield* changeBillers(`${payload.billerProductUuid} ${payee}`, 'saved', save, isSaved);
    if (isThere()) {
      navigate({routeName: 'BillPayHub'});
    }
  };
  const options = {
    loadingFlag: actions.updateIsLoading,
    isThere,
    setMessage: actions.updateErrorMessage,
    hasLeft: untilScreenClosed,
  };
  yield* carryOut(options, work);
}

/** Removes a biller from the list before the response arrives, and restores it if the request fails. */
function* deleteReminder({payload: uuid}: ReturnType<typeof actions.goDeleteSelectedReminder>) {
  const previous = yield* select(getSavedBillers);
  yield* put(actions.updateBillersToRemind(previous.filter(saved => saved.uuid !== uuid)));
  const remove = () => apiSaga(api.deleteBillPayReminder, uuid);
  try {
    yield* changeBillers(uuid, 'removed', remove, saved =>
      saved.every(other => other.uuid !== uuid),
    );
  } catch (error) {
    const saved = yield* select(getSavedBillers);
    yield* put(actions.updateBillersToRemind(restoreItem(saved, previous, uuid)));
    handleApiError(error);
  }
}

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
