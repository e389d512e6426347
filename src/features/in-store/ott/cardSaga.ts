import {isOutcomeUnknown, isRefusal} from '#/api/errors';
import * as api from '#/api/inStore';
import * as loansApi from '#/api/loans';
import {getErrorMessage, reportUnlessApiError, requireResponse, toApiError} from '#/api/requests';
import type {VirtualCard} from '#/api/types/inStore';
import {checkNotificationPermission} from '#/core/checkNotificationPermission';
import {all, call, put, type SagaGenerator, select, takeEvery, wrapInTask} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  isRouteOpen,
  navigate,
  openBelowNextScreen,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {hideToasts, showErrorToast, showSuccessToast} from '#/core/toasts';
import {fetchLoanStatus} from '#/credit/pending-operations/loans';
import {writeToStorage} from '#/credit/pending-operations/pendingOperations';
import {
  findSignedPurchase,
  removeSignedPurchase,
  type SignedPurchase,
  updateSignedPurchase,
} from '#/credit/pending-operations/signedPurchases';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import * as actions from './actions';
import {closeRoute, forgetEarlierSteps, isFlowInFront} from './ottFlow';
import {finishInBackground} from './purchaseSteps';
import {getFlowTitle, getOtt, getOttApp} from './selectors';
import {toCents} from './toCents';

const getSignedPurchases = ({signedPurchases}: RootState) => signedPurchases;

function* createCard({orderUuid, title}: SignedPurchase): SagaGenerator<VirtualCard> {
  yield* emitMerchantAnalyticEvent('CREATE_VIRTUAL_CARD_REQUEST', title);
  return yield* requireResponse(api.createVirtualCard, orderUuid);
}

/** Returns the card of a purchase, and creates the card if it doesn't exist. */
function* findOrCreateCard(purchase: SignedPurchase): SagaGenerator<VirtualCard> {
  const {overview} = yield* requireResponse(loansApi.getLoanDetails, purchase.loanUuid);
  return overview.virtualCardDetails ?? (yield* call(createCard, purchase));
}

function* forgetPurchase(loanUuid: string) {
  yield* put(removeSignedPurchase(loanUuid));
  yield* call(writeToStorage);
}

/** Stores a purchase's card, and forgets that it was missing. */
function* storeCard(purchase: SignedPurchase, card: VirtualCard) {
  const {amount = '', loanUuid, merchantUuid, orderUuid} = purchase;
  if ((yield* select(getOtt)).merchantUuid === merchantUuid) {
    yield* put(actions.setExistingCardAmount(toCents(amount)));
    yield* put(actions.setCardPurchase({loanUuid, orderUuid}));
    yield* put(actions.setVirtualCard(card));
  }
  yield* call(forgetPurchase, loanUuid);
}

/**
 * Creates the card of a purchase. On a retry, or if the response is lost, first checks whether the card
 * exists, so that no purchase gets two cards.
 */
function* createCardOnce(purchase: SignedPurchase, isNew = false): SagaGenerator<VirtualCard> {
  if (isNew) {
    try {
      return yield* call(createCard, purchase);
    } catch (error) {
      if (!isOutcomeUnknown(toApiError(error))) {
        throw error;
      }
    }
  }
  return yield* call(findOrCreateCard, purchase);
}

/**
 * Gets the card of a purchase whose loan is signed. If this fails, the user can retry, because the purchase
 * is still recorded as having no card.
 */
export const obtainCard = wrapInTask(function* (
  purchase: SignedPurchase,
  isNew?: boolean,
): SagaGenerator<VirtualCard> {
  const {loanUuid} = purchase;
  yield* put(updateSignedPurchase({loanUuid, isFetchingCard: true}));
  try {
    const card = yield* call(createCardOnce, purchase, isNew);
    yield* call(storeCard, purchase, card);
    return card;
  } finally {
    yield* put(updateSignedPurchase({loanUuid, isFetchingCard: false}));
  }
});

/** Opens the screen with the card. If the merchant's website is open, its footer shows the card instead. */
export function* showCard(purchase: SignedPurchase) {
  const {isInStore: inStore} = purchase;
  const title = yield* select(getFlowTitle);
  const isForApp = yield* select(getOttApp);
  yield* put(actions.clearAppOnlyClicked());
  closeRoute('OTTFlow');
  const permission = inStore ? 'granted' : yield* call(checkNotificationPermission);
  if (permission === 'denied') {
    // Put the card's screen below the prompt, so that closing the prompt shows the card.
    openBelowNextScreen('OTTCardDetails', {title, inStore});
    const params = {screen: 'OTTCardDetails', title, permission} as const;
    navigate({routeName: 'NotificationPrompt', params});
  } else if (inStore || isForApp || !isRouteOpen('IntegrationWebview')) {
    navigate({routeName: 'OTTCardDetails', params: {title, inStore}});
  }
}

/** Informs users who have left the purchase that its card is ready. */
export const showCardSavedToast = (purchase: SignedPurchase) =>
  showSuccessToast({title: translate('card_under_payments'), text: describeOperation(purchase)});

/**
 * Shows why a purchase has no card yet. For a purchase in a physical shop, also opens the merchant's screen,
 * where the user can retry.
 */
export function* handleMissingCard(error: unknown, purchase: SignedPurchase) {
  const message = getErrorMessage(error);
  const {amount = '', isInStore, merchantUuid, title} = purchase;
  const isBuying = isFlowInFront() && (yield* select(getOtt)).merchantUuid === merchantUuid;
  if (!isBuying) {
    // Users who have left the purchase don't know yet that its loan is signed.
    showErrorToast({
      title: message,
      text: translate('missing_card_body', {amount, merchantName: title}),
    });
  } else if (isInStore) {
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

/** Deletes the record of a purchase if its loan was cancelled, because it gets no card any more. */
function* forgetIfCancelled({loanUuid}: SignedPurchase) {
  try {
    if ((yield* call(fetchLoanStatus, loanUuid)) !== 'succeeded') {
      yield* call(forgetPurchase, loanUuid);
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

function* openCard(purchase: SignedPurchase) {
  const screen = getCurrentScreen();
  const {amount, isInStore: inStore, merchantUuid, title} = purchase;
  try {
    const card = yield* call(obtainCard, purchase);
    if (!isInFront(screen)) {
      showCardSavedToast(purchase);
    } else if ((yield* select(getOtt)).merchantUuid === merchantUuid) {
      yield* call(showCard, purchase);
    } else {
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

function* openCardOfLoan({payload: loanUuid}: ReturnType<typeof actions.getMissingCard>) {
  const purchase = yield* select(findSignedPurchase, loanUuid);
  if (purchase && !purchase.isFetchingCard) {
    hideToasts();
    yield* put(actions.removeErrorMessage());
    yield* carryOut(finishInBackground, () => openCard(purchase));
  }
}

function* forgetCancelledPurchases() {
  yield* all(
    (yield* select(getSignedPurchases)).map(purchase => call(forgetIfCancelled, purchase)),
  );
}

/** Gets the cards of purchases that have none yet, and deletes the records of cancelled purchases. */
export function* cardSaga() {
  yield* all([
    // Get the cards of several purchases in parallel. Repeated requests for the same card are ignored.
    takeEvery(actions.getMissingCard, openCardOfLoan),
    takeEvery(actions.cancelledBlockingLoan, forgetCancelledPurchases),
  ]);
}
