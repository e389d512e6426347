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
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isOpen, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {bringUpToDate, whileTouching} from '#/core/upToDate';
import {whileMarked} from '#/core/whileMarked';
import type {Undertaking} from '#/credit/under-way/actions';
import {followDoubts, mayBegin, undertake} from '#/credit/under-way/undertake';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {namePayee} from '../selectors';
import * as actions from './actions';
import {billerChanges} from './billerChanges';
import {getBillPayHub} from './selectors';

/** Fetches a list. If that fails, the old one is kept and the user can try again. */
function* fetchList(list: actions.HubList, fetch: () => Generator) {
  try {
    yield* call(fetch);
    return true;
  } catch (error) {
    yield* put(actions.updateFetchError({list, message: getErrorMessage(error)}));
    return false;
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
  const fetch = function* () {
    const answer = yield* requireAnswer(api.getBillPayHubReminders);
    const {billerProductsToRemind} = requireMembers(answer, 'billerProductsToRemind');
    yield* put(actions.updateBillersToRemind(billerProductsToRemind));
  };
  yield* bringUpToDate('billers', () => fetchList('reminders', fetch));
}

function* getBillsToPay() {
  const fetch = function* () {
    const answer = yield* requireAnswer(api.getBillsToPay);
    yield* put(actions.updateBillsToPay(requireMembers(answer, 'billsToPay').billsToPay));
  };
  yield* bringUpToDate('bills', () => fetchList('bills', fetch));
}

/** What the person asks for, as they see it: "Agregar servicio: Luz Serrana, 123 456". */
const describeChange = (wish: TranslationKey, biller: string, accountId: string) => ({
  subject: namePayee(biller, accountId),
  title: `${translate(wish)}: ${biller}`,
  amount: accountId,
});

/** Gives whether it is made. While nobody can tell, the person has heard that. */
function* changeBillers(
  change: Omit<Undertaking, 'kind' | 'askedAt'>,
  ask: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  const {isMade} = yield* whileTouching(['billers', 'bills'], () =>
    undertake(billerChanges, change, ask),
  );
  return isMade;
}

/** Saves a biller, and returns to the hub, where its bills appear. */
function* saveNewBiller({payload}: ReturnType<typeof actions.saveNewBiller>) {
  const screen = getCurrentScreen();
  const {selectedBillerProduct} = yield* select(getBillPayHub);
  const biller = selectedBillerProduct?.title ?? '';
  const change = describeChange('bill_pay_add_button', biller, payload.accountId);
  yield* put(actions.updateIsLoading(true));
  yield* put(startBlockingNetworkRequest());
  yield* put(actions.clearErrorMessage());
  try {
    const isSaved =
      (yield* call(mayBegin, billerChanges, change.subject)) &&
      (yield* call(changeBillers, {...change, id: change.subject}, () =>
        apiSaga(api.saveBillPayReminder, {...payload, billPayFlowLoanUuid: null}),
      ));
    if (isSaved && isOpen(screen)) {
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

const getKeptBillers = ({billPayHub}: RootState) => billPayHub.billerProductsToRemind ?? [];

function* deleteReminder({payload: uuid}: ReturnType<typeof actions.goDeleteSelectedReminder>) {
  yield* call(executeSaga, function* () {
    const reminder = (yield* select(getKeptBillers)).find(kept => kept.uuid === uuid);
    const biller = reminder?.billerProduct.title ?? '';
    const change = describeChange('bill_pay_hub_delete_button', biller, reminder?.accountId ?? '');
    const isDeleted = yield* changeBillers({...change, id: uuid, facts: {isDeleted: 'true'}}, () =>
      apiSaga(api.deleteBillPayReminder, uuid),
    );
    if (isDeleted) {
      const kept = yield* select(getKeptBillers);
      yield* put(actions.updateBillersToRemind(kept.filter(other => other.uuid !== uuid)));
    }
  });
}

/** The billers that a person keeps, and the bills that the back end finds for them. */
export function* billPayHubSaga() {
  yield* all([
    takeLatest(actions.getBillPayHubAvailableBillers, getAvailableBillers),
    takeLeading(actions.saveNewBiller, saveNewBiller),
    takeEvery(actions.getAddedBillersToRemind, getReminders),
    takeEvery(actions.getBillsToPay, getBillsToPay),
    takeEvery(actions.goDeleteSelectedReminder, deleteReminder),
    call(followDoubts, billerChanges),
  ]);
}
