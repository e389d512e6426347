import {toDollars} from '#/components/virtual-card/toDollars';
import {isCardRequired} from '#/credit/isCardRequired';
import {findSignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, read, simulate, simulation} from '#/testing/simulation';
import {allProducts} from '../../../../sandbox/home/sections';
import {type Loan, sum} from '../../../../sandbox/ledger/account';
import {accountOf} from '../../../../sandbox/ledger/ledger';
import {formatMoney} from '../../../../sandbox/ledger/money';
import {usedCards} from '../../../../sandbox/shop/cards';
import * as actions from './actions';
import {openOttFlow} from './ottFlow';
import {getFlowTitle, getOtt, getPurchaseWithoutCard, getUnassignedRefunds} from './selectors';

/*
 * Random walks of a user who buys with one-time cards, in a shop and on a website. On the website, they first
 * have to cancel an earlier purchase. They also assign two refunds to earlier purchases.
 */

const SHOP = 'Farmacia La Ceiba';
const WEBSITE = 'Deportes Jaguar';
/** Where the user makes purchases of these amounts. */
const MERCHANTS: Record<string, string> = {'480': SHOP, '680': SHOP, '520': WEBSITE};
/** The user pays in instalments, or has a debit card charged with the first one. */
const PAYERS = ['credit', 'Visa', 'MasterCard'];
const CANCELLATION = `Cancel the purchase at ${WEBSITE}`;
/** The amount of the earlier purchase. The user wants to keep all others. */
const CANCELLED_AMOUNT = '$749.00';
/** The purchases to which the user assigns refunds. */
const REFUNDED: Record<string, string> = {
  headphones: 'Audífonos Cenzontle Pro',
  electronics: 'Electro Mezquite',
};

/** The steps of a purchase from which the user can go back to the amount. */
const STEPS = ['OTTAmountEntry', 'OTTPaymentSelection', 'SetOTTLoanCard', 'OTTLoanConfirmation'];

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();
const getPurchase = () => getOtt(getState());

/** Whether the user can press the buttons of the purchase's screens. */
const canPress = () => !readAlert() && !getPurchase().isAwaitingNetworkRequest;

/** Presses a button, and waits for the back end's response. Returns whether that has opened the screen. */
async function press(action: {type: string}, screenName?: string) {
  if (!canPress()) {
    return false;
  }
  dispatch(action);
  await fastClock.wait(0.5);
  return appNavigator.screenName === screenName;
}

async function openMerchant(merchantName: string) {
  const isOpen = /Integration|^(Set)?OTT/.test(appNavigator.screenName);
  if (!isOpen || getState().directIntegration.name !== merchantName) {
    const product = [...allProducts.values()].find(({title}) => title === merchantName);
    dispatch(actions.goToMerchantView({...product, inStore: merchantName === SHOP}));
    if (merchantName === WEBSITE) {
      appNavigator.goTo('IntegrationWebview');
    }
    dispatch(actions.getMerchantDetails());
    await fastClock.wait(0.5);
  }
}

/** Opens the form for the amount, or goes back to it. */
async function openAmountEntry(inStore: boolean) {
  const title = getFlowTitle(getState());
  if (STEPS.includes(appNavigator.screenName)) {
    appNavigator.goTo('OTTAmountEntry');
  } else if (inStore) {
    openOttFlow({screen: 'OTTAmountEntry', title, params: {inStore}});
  } else {
    await press(actions.goToAmountEntryIfAllowed(title));
    if (appNavigator.screenName === 'OTTExistingLoanBlock') {
      await steps.cancel('answered');
      read(readScreen());
    }
  }
  return appNavigator.screenName === 'OTTAmountEntry';
}

/** Fills in the amount and the plan. Opens the form for the debit card, or the last form. */
async function draftLoan(cents: number, isCardCharged: boolean, inStore: boolean) {
  if (!(canPress() && (await openAmountEntry(inStore)))) {
    return;
  }
  dispatch(actions.setOrderAmount(String(cents / 100)));
  if (await press(actions.createCheckout({inStore}), 'OTTPaymentSelection')) {
    const plan = getPurchase().paymentOptions.find(
      option => isCardRequired(option) === isCardCharged,
    );
    dispatch(actions.setSelectedPaymentOption(plan));
    await press(actions.createLoan({inStore}));
  }
}

/** Opens the last form with these choices, if necessary after correcting the earlier ones. */
async function openConfirmation(cents: number, payer: string, inStore: boolean) {
  const isDrafted = () => {
    const {loanAmount, loanPlan} = getPurchase();
    return (
      ['SetOTTLoanCard', 'OTTLoanConfirmation'].includes(appNavigator.screenName) &&
      loanAmount === String(cents) &&
      isCardRequired(loanPlan) === (payer !== 'credit')
    );
  };
  if (!isDrafted()) {
    await draftLoan(cents, payer !== 'credit', inStore);
  }
  if (!(isDrafted() && canPress())) {
    return false;
  }
  const card = accountOf(sandbox.user).cards.find(({brand}) => brand === payer);
  if (card && getPurchase().selectedDebitCard?.uuid !== card.uuid) {
    appNavigator.goTo('SetOTTLoanCard');
    dispatch(actions.setSelectedDebitCard(card));
  }
  appNavigator.goTo('OTTLoanConfirmation');
  return true;
}

const describePurchase = (cents: number) => `purchase of ${formatMoney(cents)}`;

/** The payers with which the user has signed each loan, by its uuid. */
const signedPayers = new Map<string, string[]>();

const steps = {
  async buy(fate: string, cardFate: string, pesos: string, payer: string) {
    sandbox.fates['PUT bnpl-order-loan'] = fate as FateName;
    sandbox.fates['POST virtual-card/create'] = cardFate as FateName;
    // The user has paid with the earlier cards.
    for (const {virtualCard} of listPurchases()) {
      usedCards.add(virtualCard?.cardNumber ?? '');
    }
    const cents = Number(pesos) * 100;
    const merchantName = MERCHANTS[pesos] ?? '';
    const inStore = merchantName === SHOP;
    await openMerchant(merchantName);
    const withoutCard = getPurchaseWithoutCard(getState());
    if (withoutCard?.amount === formatMoney(cents)) {
      await press(actions.getMissingCard(withoutCard.loanUuid));
      return;
    }
    if (await openConfirmation(cents, payer, inStore)) {
      const {loanUuid = ''} = {...getPurchase().loanInfo};
      signedPayers.set(loanUuid, [...(signedPayers.get(loanUuid) ?? []), payer]);
      const form = describePurchase(cents);
      confirm({form, name: formatMoney(cents)});
      await press(actions.confirmLoan({inStore}));
    }
  },

  async cancel(fate: string) {
    sandbox.fates['PUT cancel-ott-loan'] = fate as FateName;
    await openMerchant(WEBSITE);
    if (appNavigator.screenName === 'IntegrationWebview') {
      await press(actions.goToAmountEntryIfAllowed(null));
    }
    const block = getPurchase().merchantDetails?.existingLoanBlock;
    const isUnwanted = block?.loanDetails?.value.displayValue === CANCELLED_AMOUNT;
    if (appNavigator.screenName === 'OTTExistingLoanBlock' && isUnwanted && canPress()) {
      confirm({form: 'cancellation', name: CANCELLATION});
      await press(actions.cancelBlockingLoan());
    }
  },

  async assignRefund(fate: string, amount: string, purchase: string) {
    sandbox.fates['PUT virtual-card/refund/:refundUuid/assign/:loanUuid'] = fate as FateName;
    appNavigator.goTo('UnassignedRefunds');
    const title = REFUNDED[purchase] ?? '';
    const refund = getUnassignedRefunds(getState()).find(
      ({amount: {displayValue}}) => displayValue === amount,
    );
    const loan = refund?.unassignedRefundLoans.find(({loanDetails}) => loanDetails.title === title);
    if (refund && loan && canPress()) {
      confirm({
        form: `refund of ${amount} for ${title}`,
        // An alert starts with the purchase, a toast with the amount.
        name: new RegExp(`(?=.*\\${amount})(?=.*${title})`),
      });
      const loanUuid = loan.loanDetails.key;
      await press(actions.assignVirtualCardRefundToLoan({refundUuid: refund.key, loanUuid}));
    }
  },
};

let start = 0;
const listPurchases = (): Loan[] =>
  accountOf(sandbox.user).loans.filter(({madeAt}) => madeAt.getTime() >= start);

/** Returns the card on the current screen, with its amount. */
function findShownCard() {
  const state = getState();
  const params = appNavigator.params as {amount?: string; overrideCard?: {cardNumber: string}};
  const isOnScreen = appNavigator.screenName === 'OTTCardDetails';
  const isInFooter = appNavigator.screenName === 'IntegrationWebview';
  const {existingCardAmount, virtualCard} = getOtt(state);
  const card = (isOnScreen && params?.overrideCard) || virtualCard;
  return (isOnScreen || isInFooter) && card
    ? {card, amount: (isOnScreen && params?.amount) || toDollars(existingCardAmount)}
    : undefined;
}

function readScreen() {
  const {loanInfo, merchantDetails} = getPurchase();
  const shown = findShownCard();
  if (shown) {
    const loan = listPurchases().find(
      ({virtualCard}) => virtualCard?.cardNumber === shown.card.cardNumber,
    );
    if (!loan || formatMoney(loan.amount) !== shown.amount) {
      simulation.addFault(`The card for ${loan?.amount} is shown as one for ${shown.amount}`);
    }
    return `It was made: a card for ${shown.amount}`;
  }
  const isSigned = findSignedPurchase(getState(), loanInfo?.loanUuid);
  const withoutCard =
    appNavigator.screenName === 'OTTLoanConfirmation'
      ? isSigned
      : /Integration/.test(appNavigator.screenName) && getPurchaseWithoutCard(getState());
  if (withoutCard) {
    return `Your loan is ready: ${withoutCard.amount}`;
  }
  const hasContinued = ['OTTAmountEntry', 'OTTPaymentSelection'].includes(appNavigator.screenName);
  return hasContinued && merchantDetails && getState().directIntegration.name === WEBSITE
    ? `It was made: ${CANCELLATION}`
    : '';
}

function listDone() {
  const {cards, payments} = accountOf(sandbox.user);
  for (const {amount, cardUuid, uuid, virtualCard} of listPurchases()) {
    const payer = cards.find(card => card.uuid === cardUuid)?.brand ?? 'credit';
    if (!signedPayers.get(uuid)?.includes(payer)) {
      simulation.addFault(`The purchase of ${amount} is paid with ${payer}`);
    }
    if (!virtualCard && !findSignedPurchase(getState(), uuid)) {
      simulation.addFault(`The app doesn't offer the missing card for ${amount}`);
    }
  }
  return [
    ...sandbox.completed
      .filter(({name}) => name === 'PUT cancel-ott-loan')
      .map(() => 'cancellation'),
    ...listPurchases().map(({amount}) => describePurchase(amount)),
    ...payments
      .filter(({method}) => method === 'Reembolso')
      .map(
        ({parts}) =>
          `refund of ${formatMoney(sum(parts, ({cents}) => cents))} for ${parts[0]?.loan.title}`,
      ),
  ];
}

test('after random walks, the user has the cards that they wanted, and each one once', async () => {
  appNavigator.nestedScreens = {OTTFlow: [...STEPS, 'OTTExistingLoanBlock']};
  await simulate({
    steps,
    topics: [
      pick =>
        `buy ${pick(FATE_NAMES)} ${pick(FATE_NAMES)} ${pick(Object.keys(MERCHANTS))} ${pick(PAYERS)}`,
      pick => `cancel ${pick(FATE_NAMES)}`,
      pick =>
        `assignRefund ${pick(FATE_NAMES)} ${pick(['$350.00', '$350.00', '$129.00'])} ${pick(Object.keys(REFUNDED))}`,
    ],
    prepare() {
      start = Date.now();
      // This user has refunds.
      sandbox.user.firstPhone = '+525512340099';
    },
    formerFaults: [
      ['cancel slow', 'buy slow answered 480 credit'],
      ['buy slow needsCode 680 credit', 'assignRefund answered $350.00 headphones'],
    ],
    listDone,
    readScreen,
    readSuccess: () => '',
    readErrors() {
      const {errorMessage, loanInfo} = getPurchase();
      const isCancellation = appNavigator.screenName === 'OTTExistingLoanBlock';
      // Once the loan is signed, errors are about its card.
      const isSigned = findSignedPurchase(getState(), loanInfo?.loanUuid);
      return isSigned ? {} : {[isCancellation ? 'cancellation' : 'purchase']: errorMessage};
    },
    clearErrors: () => dispatch(actions.removeErrorMessage()),
  });
});
