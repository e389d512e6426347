import {AccountInterventionError} from '#/api/errors';
import * as api from '#/api/inStore';
import {apiSaga, getErrorMessage} from '#/api/requests';
import {toDollars} from '#/components/virtual-card/toDollars';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {showErrorToast} from '#/core/toasts';
import {isCardRequired} from '#/credit/isCardRequired';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {findSignedPurchase, type SignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {refreshCredit} from '#/credit/refreshCredit';
import type {AttributionEvent} from '#/platform/attribution';
import {bootstrap} from '#/session/bootstrap/actions';
import {carryOut} from '#/session/carryOut';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import * as actions from './actions';
import {handleMissingCard, obtainCard, showCard, showCardSavedToast} from './cardSaga';
import {closeRoute, isFlowInFront} from './ottFlow';
import {showFailure, signInBackground} from './purchaseSteps';
import {purchases} from './purchases';
import type {OttState} from './reducer';
import {getIsLoanSigned, getOtt, getShownMerchantName} from './selectors';

/** A purchase as it was when the user confirmed it. */
type Purchase = OttState & Required<Pick<OttState, 'loanInfo'>>;

/** Describes the purchase for the attribution service. `value` is in whole pesos, rounded up. */
function describePurchase({loanAmount, loanInfo, merchantUuid}: Purchase): AttributionEvent {
  const value = Math.ceil(Number(loanAmount) / 100);
  const data = {
    type: 'ott',
    screen: 'LoanConfirmationScreen',
    merchant: merchantUuid,
    value: String(value),
  };
  return {value, currency: 'MXN', transactionId: loanInfo.loanUuid, data};
}

/** Whether the current screen is still a step of a purchase at this merchant. */
const isInPurchaseFlow = (merchantUuid: string): boolean =>
  getOtt(storeReference.getState()).merchantUuid === merchantUuid && isFlowInFront();

/** Signs the loan, and records that the purchase needs its one-time card. */
function* signLoan(purchase: Purchase, inStore: boolean) {
  const {loanInfo, loanPlan, merchantUuid, orderUuid, selectedDebitCard} = purchase;
  const {loanUuid} = loanInfo;
  const cardUuid = isCardRequired(loanPlan) ? selectedDebitCard?.uuid : undefined;
  yield* put(updateDeviceLocation());
  yield* emitMerchantAnalyticEvent('CONFIRM_BNPL_LOAN_REQUEST');
  const request = {
    id: loanUuid,
    subject: merchantUuid,
    title: yield* select(getShownMerchantName),
    amount: toDollars(purchase.loanAmount),
    purchaseEvent: describePurchase(purchase),
    data: {orderUuid, isInStore: inStore},
    cardUuid,
    // The merchant's screen offers to get the card.
    closeForm: () => isInPurchaseFlow(merchantUuid) && closeRoute('OTTFlow'),
  };
  // An earlier attempt may have charged another card.
  if (cardUuid && !(yield* call(canStartOperation, purchases, merchantUuid, request))) {
    return;
  }
  yield* runOperation(purchases, request, () => apiSaga(api.confirmBnplLoan, {loanUuid, cardUuid}));
  yield* call(refreshCredit);
}

function* showSigningError(error: unknown, {merchantUuid}: Purchase, about: string) {
  if (!isInPurchaseFlow(merchantUuid)) {
    showErrorToast({title: about, text: getErrorMessage(error)});
  } else if (error instanceof AccountInterventionError) {
    yield* put(bootstrap());
    yield* put(emitAnalyticEventAction({name: 'CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT'}));
    // Closing this screen also closes the purchase, unlike closing `SecondLoanIntervention`.
    navigate({routeName: 'OTTSecondLoanIntervention'});
  } else {
    yield* call(showFailure, error);
  }
}

/**
 * Gets the card after the loan was signed. Opens the card, or shows a toast if the user has left the
 * purchase.
 */
function* getAndShowCard(purchase: SignedPurchase) {
  try {
    yield* call(obtainCard, purchase, true);
    const isAtMerchant = (yield* select(getOtt)).merchantUuid === purchase.merchantUuid;
    if (isInPurchaseFlow(purchase.merchantUuid)) {
      yield* call(showCard, purchase);
    } else if (!isAtMerchant || getCurrentScreen()?.name !== 'IntegrationWebview') {
      // The merchant's page needs no toast, because its footer shows the card.
      showCardSavedToast(purchase);
    }
  } catch (error) {
    yield* call(handleMissingCard, error, purchase);
  }
}

function* signAndGetCard(purchase: Purchase, inStore: boolean) {
  const title = yield* select(getShownMerchantName);
  const about = describeOperation({title, amount: toDollars(purchase.loanAmount)});
  try {
    yield* call(signLoan, purchase, inStore);
  } catch (error) {
    yield* call(showSigningError, error, purchase, about);
  }
  const signedPurchase = yield* select(findSignedPurchase, purchase.loanInfo.loanUuid);
  // If signing was slow, the user may be getting the card already, from the alert that the loan was made.
  if (signedPurchase && !signedPurchase.isFetchingCard) {
    yield* call(getAndShowCard, signedPurchase);
  }
}

function* confirmOTTLoan({payload: {inStore}}: ReturnType<typeof actions.confirmLoan>) {
  const {loanInfo, ...purchase} = yield* select(getOtt);
  if (!loanInfo) {
    return;
  }
  if (yield* select(getIsLoanSigned)) {
    yield* put(actions.getMissingCard(loanInfo.loanUuid));
    return;
  }
  yield* put(actions.removeErrorMessage());
  yield* carryOut(signInBackground, () => signAndGetCard({...purchase, loanInfo}, inStore));
}

/** Ignores repeated confirmations while a loan is being signed, so that no second loan or card is created. */
export function* confirmationSaga() {
  yield* takeLeading(actions.confirmLoan, confirmOTTLoan);
}
