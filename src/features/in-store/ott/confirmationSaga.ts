import {AccountInterventionError} from '#/api/errors';
import * as api from '#/api/inStore';
import {apiSaga, reportUnlessApiError, requireAnswer, requireMembers} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {isRouteOpen, navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {showErrorToast} from '#/core/toasts';
import {whileMarked} from '#/core/whileMarked';
import {isCardRequired} from '#/credit/isCardRequired';
import {noteDoubt} from '#/credit/loanInDoubt';
import {refreshCredit} from '#/credit/refreshCredit';
import {tellRefusedLoan} from '#/credit/tellRefusedLoan';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {notificationPermission} from '#/platform/notificationPermission';
import {bootstrap} from '#/session/bootstrap/actions';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {emitMerchantAnalyticEvent} from '../entry/emitMerchantAnalyticEvent';
import * as actions from './actions';
import {closeRoute} from './ottFlow';
import {tellFailure} from './purchaseSteps';
import type {OttState} from './reducer';
import {getFlowTitle, getMerchantName, getOtt, getOttApp} from './selectors';

/** A purchase as it stood when the person confirmed it. */
type Purchase = OttState & Required<Pick<OttState, 'loanInfo'>>;

/** In whole pesos, rounded up. */
function reportPurchase({loanAmount, loanInfo, merchantUuid}: Purchase) {
  const value = Math.ceil(Number(loanAmount) / 100);
  const data = {
    type: 'ott',
    screen: 'LoanConfirmationScreen',
    merchant: merchantUuid,
    value: String(value),
  };
  const event = {value, currency: 'MXN', transactionId: loanInfo.loanUuid, data};
  attribution.logEvent('PURCHASE', event).catch(reportError);
}

function* signLoan(purchase: Purchase) {
  const {loanInfo, selectedDebitCard, selectedPaymentOption} = purchase;
  const {loanUuid} = loanInfo;
  const cardUuid = isCardRequired(selectedPaymentOption) ? selectedDebitCard?.uuid : undefined;
  yield* put(updateDeviceLocation());
  yield* emitMerchantAnalyticEvent('CONFIRM_BNPL_LOAN_REQUEST');
  yield* noteDoubt(loanUuid, () => apiSaga(api.confirmBnplLoan, {loanUuid, cardUuid}));
  yield* put(actions.markLoanSigned(loanUuid));
  reportPurchase(purchase);
  yield* call(refreshCredit);
}

function* tellUnsignedLoan(error: unknown) {
  if (error instanceof AccountInterventionError) {
    yield* put(bootstrap());
    yield* put(emitAnalyticEventAction({name: 'CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT'}));
    navigate({routeName: 'OTTSecondLoanIntervention'});
  } else {
    yield* call(tellRefusedLoan, error, tellFailure);
  }
}

/** Returns whether the card is for the current purchase. If not, it is found with its loan. */
function* createVirtualCard({loanAmount, loanInfo, orderUuid}: Purchase): SagaGenerator<boolean> {
  yield* emitMerchantAnalyticEvent('CREATE_VIRTUAL_CARD_REQUEST');
  const answer = yield* requireAnswer(api.createVirtualCard, orderUuid);
  const card = requireMembers(answer, 'cardNumber');
  if ((yield* select(getOtt)).loanInfo !== loanInfo) {
    return false;
  }
  yield* put(actions.setExistingCardAmount(loanAmount));
  yield* put(actions.setVirtualCard(card));
  return true;
}

/** In a shop, goes back to the merchant. The same amount again then only creates the card. */
function* tellMissingCard(error: unknown, inStore: boolean) {
  if (!inStore) {
    yield* call(tellFailure, error);
    return;
  }
  reportUnlessApiError(error);
  showErrorToast({
    title: translate('stopped_card_title'),
    text: translate('stopped_card_body'),
  });
  const title = yield* select(getMerchantName);
  navigate({routeName: 'MerchantIntegration', params: {title, inStore}});
}

/** Opens the card, unless the merchant's page is open underneath and shows it. */
function* showCard(inStore: boolean) {
  const title = yield* select(getFlowTitle);
  const isForApp = yield* select(getOttApp);
  yield* put(actions.clearAppOnlyClicked());
  yield* call(untilUnlocked);
  closeRoute('OTTFlow');
  const permission = inStore ? 'granted' : yield* call(notificationPermission.check);
  if (permission === 'denied') {
    const params = {screen: 'OTTCardDetails', title, permission} as const;
    navigate({routeName: 'NotificationPrompt', params});
  } else if (inStore || isForApp || !isRouteOpen('IntegrationWebview')) {
    navigate({routeName: 'OTTCardDetails', params: {title, inStore}});
  }
}

/** Signs the loan, unless that is already done, and creates its card. */
function* buy(purchase: Purchase, inStore: boolean) {
  if (purchase.loanStage === 'DRAFT') {
    try {
      yield* call(signLoan, purchase);
    } catch (error) {
      yield* call(tellUnsignedLoan, error);
      return;
    }
  }
  try {
    if (yield* call(createVirtualCard, purchase)) {
      yield* call(showCard, inStore);
    }
  } catch (error) {
    yield* call(tellMissingCard, error, inStore);
  }
}

/** The total on the merchant's page has changed, so the old loan must not be signed. */
function chooseAgain(inStore: boolean) {
  showErrorToast({title: translate('ott_total_changed')});
  navigate({routeName: 'OTTPaymentSelection', params: {inStore}});
}

function* confirmOTTLoan({payload: {inStore}}: ReturnType<typeof actions.confirmLoan>) {
  const {loanInfo, ...purchase} = yield* select(getOtt);
  if (!loanInfo || purchase.loanStage === 'HAS_CARD') {
    return;
  }
  if (purchase.loanStage === 'DRAFT' && purchase.loanAmount !== purchase.orderAmount) {
    chooseAgain(inStore);
    return;
  }
  yield* put(actions.removeErrorMessage());
  yield* whileMarked(actions.setNetworkRequestStatus, () =>
    duringSession(() => buy({...purchase, loanInfo}, inStore)),
  );
}

/** One loan and one card, however often the person confirms. */
export function* confirmationSaga() {
  yield* takeLeading(actions.confirmLoan, confirmOTTLoan);
}
