import * as refinancing from '#/features/repayment/refinancing/actions';
import {formatAmount, PriceFormatter} from '#/localisation/money';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import type {Pick} from '#/testing/randomWalks';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, simulate, simulation} from '#/testing/simulation';
import {cardAccountOf, makeCard, makeUpNumber} from '../../../sandbox/everywhere/cards';
import {addRecentPurchases, purchasesOf} from '../../../sandbox/everywhere/purchases';
import {titleOf} from '../../../sandbox/ledger/describe';
import {accountOf} from '../../../sandbox/ledger/ledger';
import * as actions from './actions';
import {getTotal} from './financing/getTotal';

/*
 * Random walks of a user who turns their card purchases into instalments, one or several at once, and who
 * refinances their whole debt.
 */

/** The shops in which the user has used their card. */
const SHOPS: Record<string, string> = {shoes: 'Zapatería Trébol', pills: 'Farmacia La Ceiba'};
const PLANS = [0, 1];

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();
const getFinancing = () => getState().useEverywhere;
const getRefinancing = () => getState().loanRefinancing;
const isBusyWith = ({type}: {type: string}) => getFinancing().openRequests.includes(type);
const isAt = (screenName: string) => appNavigator.screenName === screenName;

/** Dispatches an action, and waits for the back end's response. */
function load(action: {type: string}) {
  dispatch(action);
  return fastClock.wait(0.5);
}

/** The amount of the purchases that the user has financed last. */
let latest = '';

const steps = {
  async finance(request: string, fate: string, purchase: string, planIndex: string) {
    sandbox.fates = {[`${request} use-everywhere-loan`]: fate as FateName};
    const shop = SHOPS[purchase];
    const purchases = purchasesOf(accountOf(sandbox.user));
    const uuid = purchases.find(({title}) => title === shop)?.uuid ?? '';
    const isOpen = isAt('UseEverywherePlanSection') || isAt('UseEverywhereLoanConfirmation');
    if (!isOpen || getFinancing().paymentOptionsResponse?.transactionUuid !== uuid) {
      appNavigator.goTo('UseEverywhereTransaction');
      await load(actions.getPaymentOptions(uuid));
    }
    const {paymentOptionsResponse, selectedPaymentOption} = getFinancing();
    const plan = paymentOptionsResponse?.paymentOptions[Number(planIndex)];
    if (isAt('UseEverywhereLoanConfirmation') && selectedPaymentOption !== plan) {
      appNavigator.goTo('UseEverywherePlanSection');
    }
    if (isAt('UseEverywherePlanSection') && plan && !isBusyWith(actions.createLoan)) {
      await load(actions.createLoan(plan));
    }
    const {createLoanResponse, selectedPaymentOption: shownPlan} = getFinancing();
    const canConfirm = !isBusyWith(actions.confirmLoan) && !readAlert();
    if (isAt('UseEverywhereLoanConfirmation') && createLoanResponse && canConfirm) {
      latest = PriceFormatter.format(paymentOptionsResponse?.orderAmount ?? 0);
      confirm({
        form: `financing of ${shop}: ${shownPlan?.title}`,
        name: latest,
      });
      await load(actions.confirmLoan());
    }
  },

  async financeSeveral(request: string, fate: string, purchases: string, planIndex: string) {
    sandbox.fates = {[`${request} use-everywhere-loan/batch`]: fate as FateName};
    const shops = purchases.split('+').map(purchase => SHOPS[purchase]);
    const getBatch = () => getFinancing().batchFinancingState;
    if (!isAt('UseEverywhereBatchFinancingSelection')) {
      appNavigator.goTo('UseEverywhereStatement');
      await load(actions.goToBatchFinancing(cardAccountOf(sandbox.user).statements[1].uuid));
    }
    if (!isAt('UseEverywhereBatchFinancingSelection') || isBusyWith(actions.confirmBatchLoan)) {
      return;
    }
    for (const transaction of getBatch()?.transactions ?? []) {
      const change = shops.includes(transaction.title)
        ? actions.addBatchTransaction
        : actions.removeBatchTransaction;
      dispatch(change(transaction));
    }
    const isLoading = () =>
      isBusyWith(actions.getBatchFinancingOptions) || isBusyWith(actions.createBatchLoan);
    if (!getBatch()?.paymentOptions && getBatch()?.selectedTransactions.length && !isLoading()) {
      await load(actions.getBatchFinancingOptions());
    }
    const plan = getBatch()?.paymentOptions?.paymentOptions[Number(planIndex)];
    if (plan && getBatch()?.createLoanDetails?.repaymentOptionUuid !== plan.uuid && !isLoading()) {
      await load(actions.createBatchLoan(plan));
    }
    const {createLoanDetails: loan, selectedTransactions = []} = getBatch() ?? {};
    if (plan && loan?.repaymentOptionUuid === plan.uuid && !isLoading() && !readAlert()) {
      const titles = selectedTransactions.map(({title}) => title);
      latest = formatAmount(getTotal(selectedTransactions));
      confirm({
        form: `financing of ${titles.sort().join('+')}: ${plan.title}`,
        name: latest,
      });
      await load(actions.confirmBatchLoan());
    }
  },

  async refinance(request: string, fate: string, planIndex: string) {
    sandbox.fates = {[`${request} refinanced-loan`]: fate as FateName};
    if (!isAt('LoanRefinancingPaymentOptions') && !isAt('LoanRefinancingConfimation')) {
      appNavigator.goTo('LoanRefinancingPaymentOptions');
      await load(refinancing.fetchPaymentOptions());
    }
    const plan =
      getRefinancing().refinancingPlanOptionsResponse?.paymentOptions?.[Number(planIndex)];
    const getLoan = () => getRefinancing().createRefinanceLoanResponse;
    if (
      isAt('LoanRefinancingConfimation') &&
      getLoan()?.loanPreview.breakdownLabel !== plan?.title
    ) {
      appNavigator.goTo('LoanRefinancingPaymentOptions');
    }
    if (isAt('LoanRefinancingPaymentOptions') && plan && !getRefinancing().isLoading) {
      await load(refinancing.getRefinanceLoanRequest(plan.uuid));
    }
    const loan = getLoan();
    const canConfirm = loan && !getRefinancing().isLoading && !readAlert();
    if (isAt('LoanRefinancingConfimation') && canConfirm) {
      const {breakdownLabel, loanUuid} = loan.loanPreview;
      confirm({
        form: `refinancing: ${breakdownLabel}`,
        name: loan.totalLoanAmount,
      });
      await load(refinancing.fetchConfirmRefinancingLoan({loanUuid}));
    }
  },
};

let start = 0;

function listDone() {
  if (getFinancing().isLoading || getRefinancing().isLoading) {
    simulation.addFault('A form is still loading');
  }
  return accountOf(sandbox.user)
    .loans.filter(({madeAt}) => madeAt.getTime() >= start)
    .filter(({finances, refinances}) => finances || refinances)
    .map(loan => {
      const titles = loan.finances?.map(({title}) => title).sort();
      return `${titles ? `financing of ${titles.join('+')}` : 'refinancing'}: ${titleOf(loan)}`;
    });
}

/** The texts of the success screens. */
const SUCCESS_TEXTS: Record<string, () => string | undefined> = {
  LoanRefinancingSuccess: () => getRefinancing().confirmRefinanceLoanResponse?.amountDisplay,
  UseEverywhereBatchLoanConfirmation: () =>
    getFinancing().batchFinancingState?.confirmBatchResponse?.amountDetails.value,
};

const chooseFate = (pick: Pick) =>
  pick([
    `PUT ${pick(FATE_NAMES)}`,
    `PUT ${pick(FATE_NAMES)}`,
    `POST ${pick(['slow', 'late', 'hanging'])}`,
  ]);

test('after random walks, exactly the loans that the user has confirmed were made', async () => {
  await simulate({
    steps,
    topics: [
      pick => `finance ${chooseFate(pick)} ${pick(Object.keys(SHOPS))} ${pick(PLANS)}`,
      pick =>
        `financeSeveral ${chooseFate(pick)} ${pick(['shoes', 'pills', 'shoes+pills'])} ${pick(PLANS)}`,
      pick => `refinance ${chooseFate(pick)} ${pick(PLANS)}`,
    ],
    prepare() {
      start = Date.now();
      const cards = cardAccountOf(sandbox.user);
      cards.hasSigned = true;
      cards.virtualCard = makeCard(sandbox.user, makeUpNumber());
      addRecentPurchases(accountOf(sandbox.user), cards.statements);
    },
    formerFaults: [
      ['financeSeveral PUT unanswered pills 0'],
      ['financeSeveral PUT late pills 0', 'wait 8', 'financeSeveral PUT refused pills 0'],
    ],
    listDone,
    readErrors: () => ({financing: getFinancing().errorMessage.message}),
    clearErrors: () => dispatch(actions.setErrorMessage('')),
    readSuccess: () => SUCCESS_TEXTS[appNavigator.screenName]?.() ?? '',
    // After a success, the app closes the form and shows the cards. The alert about an unconfirmed loan can also
    // open them.
    readScreen() {
      const isUnconfirmed = getState().pendingOperations.some(({amount}) => amount === latest);
      const areCardsOpen = appNavigator.opened.at(-1) === 'UseEverywhere';
      return areCardsOpen && !isUnconfirmed ? `It was made: ${latest}` : '';
    },
  });
});
