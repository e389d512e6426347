import {isOutcomeUnknown, isRefusal} from '#/api/errors';
import * as api from '#/api/inStore';
import * as loansApi from '#/api/loans';
import {getErrorMessage, reportUnlessApiError, requireResponse, toApiError} from '#/api/requests';
import type {VirtualCard} from '#/api/types/inStore';
import {askFirst} from '#/components/messages/askFirst';
import {getTime} from '#/core/backEndTime';
import {checkNotificationPermission} from '#/core/checkNotificationPermission';
import {all, call, put, type SagaGenerator, select, takeEvery, wrapInTask} from '#/core/effects';
import {getCurrentScreen, isInFront, isRouteOpen, layUnderneath, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {setLoanDetailsResponse} from '#/credit/actions';
import {
  loadedPendingOperations,
  type PendingOperation,
  setPendingOperation,
} from '#/credit/pending-operations/actions';
import {loans} from '#/credit/pending-operations/loans';
import {getMissingCard, MISSING_CARD} from '#/credit/pending-operations/missingCards';
import {describeOperation} from '#/credit/pending-operations/runOperation';
import {deleteOperation, saveOperation} from '#/credit/pending-operations/saveOperation';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import * as actions from './actions';
import {getCards, MADE_CARD} from './openCards';
import {closeRoute, forgetEarlierSteps, isFlowInFront} from './ottFlow';
import {whileThere} from './purchaseSteps';
import {describeCardDebt, getFlowTitle, getOtt, getOttApp} from './selectors';
import {toCents} from './toCents';

interface Purchase extends PendingOperation {
  card: VirtualCard;
}

function* makeCard(purchase: PendingOperation): SagaGenerator<Purchase> {
  const {facts, title} = purchase;
  yield* emitMerchantAnalyticEvent('CREATE_VIRTUAL_CARD_REQUEST', title);
  const card = yield* requireResponse(api.createVirtualCard, facts?.orderUuid ?? '');
  return {...purchase, card};
}

/**
 * An earlier request may have made the card, though no answer said so. Then its loan has it. It also
 * says what was bought, which the record forgets when the person logs out.
 */
function* findOrMakeCard(purchase: PendingOperation): SagaGenerator<Purchase> {
  const {overview} = yield* requireResponse(loansApi.getLoanDetails, purchase.id);
  const {amount, title, virtualCardDetails: card} = overview;
  const known = {
    ...purchase,
    title: title || purchase.title,
    amount: purchase.amount || amount.value.displayValue,
  };
  return card ? {...known, card} : yield* call(makeCard, known);
}

/** The card is there: whatever shows this purchase has it from now on. */
function* keepCard({card, ...purchase}: Purchase) {
  const {amount = '', facts, id, subject} = purchase;
  if ((yield* select(getOtt)).merchantUuid === subject) {
    const orderUuid = purchase.kind === MISSING_CARD ? facts?.orderUuid : undefined;
    yield* put(actions.setExistingCardAmount(toCents(amount)));
    yield* put(actions.setCardPurchase({loanUuid: id, orderUuid: orderUuid ?? ''}));
    yield* put(actions.setVirtualCard(card));
  }
  const {loanDetails, selectedLoanUuid} = yield* select(({repayment}: RootState) => repayment);
  if (loanDetails && selectedLoanUuid === id) {
    const overview = {...loanDetails.overview, virtualCardDetails: card};
    yield* put(setLoanDetailsResponse({...loanDetails, overview}));
  }
  yield* put(setPendingOperation({...purchase, kind: MADE_CARD, isAsking: false}));
  yield* call(deleteOperation, {...purchase, kind: MISSING_CARD});
}

/** Asks for the card of a purchase, for the first time or again. There is one, however often. */
function* fetchCard(purchase: PendingOperation, isNew = false): SagaGenerator<Purchase> {
  if (isNew) {
    try {
      return yield* call(makeCard, purchase);
    } catch (error) {
      if (!isOutcomeUnknown(toApiError(error))) {
        throw error;
      }
    }
  }
  return yield* call(findOrMakeCard, purchase);
}

/** Gets the card of a purchase, and its name and amount. Until that succeeds, the record says so. */
export const obtainCard = wrapInTask(function* (
  purchase: PendingOperation,
  isNew?: boolean,
): SagaGenerator<Purchase> {
  const asking = {...purchase, isAsking: true};
  yield* put(setPendingOperation(asking));
  try {
    const made = yield* call(fetchCard, purchase, isNew);
    yield* call(keepCard, made);
    return made;
  } finally {
    if ((yield* select(({pendingOperations}: RootState) => pendingOperations)).includes(asking)) {
      yield* put(setPendingOperation({...purchase, isAsking: false}));
    }
  }
});

/** Opens the card of the open merchant, unless its page is open underneath and shows it. */
export function* showCard({facts, kind}: PendingOperation) {
  const inStore = Boolean(facts?.inStore);
  const debt = kind === MISSING_CARD ? yield* select(describeCardDebt) : '';
  const title = yield* select(getFlowTitle);
  const isForApp = yield* select(getOttApp);
  yield* put(actions.clearAppOnlyClicked());
  closeRoute('OTTFlow');
  // Who only sees their card again has been asked before.
  const isAsked = !inStore && kind === MISSING_CARD;
  const permission = isAsked ? yield* call(checkNotificationPermission) : 'granted';
  if (permission === 'denied') {
    // Whatever becomes of the question, the card lies under it.
    layUnderneath('OTTCardDetails', {title, inStore, debt});
    const params = {screen: 'OTTCardDetails', title, debt, permission} as const;
    navigate({routeName: 'NotificationPrompt', params});
  } else if (inStore || isForApp || !isRouteOpen('IntegrationWebview')) {
    navigate({routeName: 'OTTCardDetails', params: {title, inStore, debt}});
  }
}

/** For those who are elsewhere by the time their card is there. */
export const showCardSavedToast = (purchase: PendingOperation) =>
  showSuccessToast({title: translate('card_details_none'), text: describeOperation(purchase)});

/** On the web the person can try again where they are, and in a shop on the merchant's screen. */
export function* handleMissingCard(
  error: unknown,
  {facts, kind, subject, title}: PendingOperation,
) {
  const message = getErrorMessage(error);
  const isBuying = isFlowInFront() && (yield* select(getOtt)).merchantUuid === subject;
  if (!isBuying || kind === MADE_CARD) {
    showErrorToast({title: message});
  } else if (facts?.inStore) {
    showErrorToast({
      title: translate('stopped_card_title'),
      text: translate('stopped_card_body'),
    });
    navigate({routeName: 'MerchantIntegration', params: {title, inStore: true}});
  } else {
    forgetEarlierSteps();
    yield* put(actions.setErrorMessage(message));
  }
}

/** Of a loan that was cancelled meanwhile no card can be had any more. */
function* forgetIfCancelled(purchase: PendingOperation) {
  try {
    if (!(yield* call(loans.fetchStatus, purchase))) {
      yield* call(deleteOperation, purchase);
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

function* openCard(purchase: PendingOperation) {
  const screen = getCurrentScreen();
  try {
    const made = yield* call(obtainCard, purchase);
    const {amount, card, facts, subject, title} = made;
    if (!isInFront(screen)) {
      showCardSavedToast(made);
    } else if ((yield* select(getOtt)).merchantUuid === subject) {
      yield* call(showCard, purchase);
    } else {
      const inStore = Boolean(facts?.inStore);
      const params = {title, inStore, overrideCard: card, amount, merchantName: title};
      navigate({routeName: 'OTTCardDetails', params});
    }
  } catch (error) {
    yield* call(handleMissingCard, error, purchase);
    if (isRefusal(error)) {
      yield* call(forgetIfCancelled, purchase);
    }
  }
}

function* openCardOfLoan({payload: loanUuid}: ReturnType<typeof getMissingCard>) {
  const purchase = (yield* select(getCards)).find(({id}) => id === loanUuid);
  if (purchase && !purchase.isAsking) {
    yield* put(actions.removeErrorMessage());
    yield* carryOut(whileThere, () => openCard(purchase));
  }
}

function* forgetCancelledCards() {
  yield* all((yield* select(getCards)).map(card => call(forgetIfCancelled, card)));
}

/** By then it was used, or the back end has the person cancel it before the next purchase. */
const LONGEST_USE_MS = 7 * 24 * 60 * 60_000;

function* forgetOldCards() {
  for (const card of yield* select(getCards)) {
    if (card.kind === MADE_CARD && getTime() - card.askedAt > LONGEST_USE_MS) {
      yield* call(deleteOperation, card);
    }
  }
}

/** The card has done its work, as far as anybody can tell from the shop's pages. */
function* notePayment({payload: {hasPaid}}: ReturnType<typeof actions.leftCheckout>) {
  const {cardPurchase} = yield* select(getOtt);
  const card = (yield* select(getCards)).find(({id}) => id === cardPurchase?.loanUuid);
  if (hasPaid && card) {
    yield* call(saveOperation, {...card, facts: {...card.facts, hasPaid: 'yes'}});
  }
}

/** Whoever starts the app anew hears which of their purchases lack a card. */
function* tellMissingCards() {
  const purchases = (yield* select(getCards)).filter(({kind}) => kind === MISSING_CARD);
  if (purchases.length > 0) {
    yield* call(untilUnlocked);
  }
  for (const purchase of purchases) {
    askFirst({
      title: translate('missing_card_title'),
      message: translate('missing_card_body', {
        amount: purchase.amount,
        merchantName: purchase.title,
      }),
      text: translate('missing_card_get'),
      onPress: () => storeReference.dispatch(getMissingCard(purchase.id)),
      cancelText: translate('ui_close'),
    });
  }
}

/** A purchase whose loan is signed gets its card, sooner or later. */
export function* cardSaga() {
  yield* all([
    // Cards of several purchases are fetched in parallel. A card that is being fetched is skipped.
    takeEvery(getMissingCard, openCardOfLoan),
    takeEvery(actions.leftCheckout, notePayment),
    takeEvery(actions.cancelledBlockingLoan, forgetCancelledCards),
    takeEvery(actions.setMerchantUuid, forgetOldCards),
    takeEvery(loadedPendingOperations, tellMissingCards),
  ]);
}
