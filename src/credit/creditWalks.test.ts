import {
  clearErrorMessage,
  getPaymentPart,
  processPayment,
  setSelectedDebitCard,
} from '#/credit/actions';
import {generateUUID} from '#/credit/card-payment/idempotencyKey';
import * as bills from '#/features/bill-pay/actions';
import * as cash from '#/features/repayment/direct-loan/actions';
import {cardPayments} from '#/platform/cardPayments';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, simulate, simulation} from '#/testing/simulation';
import {billers} from '../../sandbox/bills/billers';
import {confirmAtBank, findPaymentIntent, saveCard} from '../../sandbox/cardProcessor/service';
import {makeCard, recordPayment} from '../../sandbox/ledger/account';
import {accountOf} from '../../sandbox/ledger/ledger';

/*
 * Random walks of a user who borrows cash, pays bills and repays their debt, with three debit cards and by bank
 * transfer.
 */

const CLABES: Record<string, string> = {'500': '646180155123400101', '1000': '012180015123400105'};
/** The banks of the first two cards have the user confirm each payment. Payments with the third are booked late. */
const CARDS = [
  {brand: 'Visa', lastFourDigits: '3155', number: '4000002500003155'},
  {brand: 'MasterCard', lastFourDigits: '4444', number: '4000002500003155'},
  {brand: 'Carnet', lastFourDigits: '0077', number: '4000000000000077'},
];
const BRANDS = CARDS.map(({brand}) => brand);
const BRANDS_FOR_BILLS = BRANDS.slice(0, 2);
const ACCOUNTS: Record<string, string> = {'486': '100 200 300 486', '214': '100 200 300 214'};
const PAYMENT_CENTS = 100_00;

const power = billers.find(({product}) => product.title === 'Luz Serrana')?.product;

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();

/** Dispatches an action, and waits for the back end's response. */
function load(action: {type: string}) {
  dispatch(action);
  return fastClock.wait(0.5);
}

/** How the user responds on the bank's page. */
const BANK_VISITS = {
  approve: (approve: (isApproved: boolean) => void) => approve(true),
  reject: (approve: (isApproved: boolean) => void) => approve(false),
  /** The user closes the page, and approves the payment later, in the bank's app. */
  approveLater: (approve: (isApproved: boolean) => void) =>
    void setTimeout(() => approve(true), 70_000),
  close: () => {},
};
const VISITS = Object.keys(BANK_VISITS) as (keyof typeof BANK_VISITS)[];
let bankVisit: keyof typeof BANK_VISITS;

async function visitBank(clientSecret: string) {
  const intent = findPaymentIntent(clientSecret);
  if (intent) {
    BANK_VISITS[bankVisit](isApproved => confirmAtBank(intent, isApproved));
  }
  const result = await cardPayments.readPayment(clientSecret);
  return result.paymentIntent?.status === 'RequiresAction'
    ? ({error: {code: 'Canceled', message: 'Closed'}} as const)
    : result;
}

/** Confirms a payment by card. If the app warns that an earlier payment may also be made, the user insists. */
async function pay(action: {type: string}) {
  await load(action);
  if (/both are charged/.test(readAlert())) {
    pressInAlert('Make another payment');
  }
}

const findCard = (brand: string) =>
  accountOf(sandbox.user).cards.find(card => card.brand === brand);

/** The name of the card payment that the user has confirmed last. */
let latest = '';

const steps = {
  transfer: () => recordPayment(accountOf(sandbox.user), PAYMENT_CENTS, 'SPEI'),

  async borrow(fate: string, pesos: string) {
    sandbox.fates['PUT direct-loan'] = fate as FateName;
    const getForm = () => getState().directLoan;
    if (appNavigator.screenName !== 'StartDirectLoan') {
      appNavigator.goTo('StartDirectLoan');
      await load(cash.getLoanOptions());
    }
    if (getForm().isAwaitingNetworkRequest) {
      return;
    }
    const recipient = CLABES[pesos] ?? '';
    if (!getForm().createLoanResponse || getForm().createLoanRequest.recipientKey !== recipient) {
      const amount = getForm().availableAmounts.find(
        ({
          amount: {
            amount: {amountE5},
          },
        }) => amountE5 === Number(pesos) * 100_000,
      );
      const plan = amount?.repaymentOptions[0];
      if (!amount || !plan) {
        return;
      }
      dispatch(cash.setLoanAmount(amount));
      dispatch(cash.setRepaymentOption(plan));
      dispatch(cash.setRecipient(recipient));
      await load(cash.getCreateLoanResponse());
    }
    if (getForm().createLoanResponse && !readAlert()) {
      confirm({
        form: `cash for ${recipient}`,
        name: `$${Number(pesos).toLocaleString('en')}.00`,
      });
      dispatch(cash.getConfirmLoanResponse(false));
    }
  },

  async pay(fate: string, brand: string, visit: string) {
    sandbox.fates['POST cards/make-payment'] = fate as FateName;
    bankVisit = visit as typeof bankVisit;
    appNavigator.goTo('MakePaymentSingleOption');
    await load(getPaymentPart('debt'));
    const card = findCard(brand);
    if (card && !getState().repayment.isAwaitingNetworkRequest && !readAlert()) {
      latest = `*${card.lastFourDigits}`;
      confirm({
        form: `payment with ${brand}`,
        name: latest,
      });
      const amountE5 = PAYMENT_CENTS * 1000;
      const idempotencyKey = generateUUID(String(amountE5), card.uuid);
      await pay(
        processPayment({
          cardUuid: card.uuid,
          amount: {amountE5, currencyCode: 'MXN'},
          idempotencyKey,
        }),
      );
    }
  },

  async payBill(fate: string, pesos: string, brand: string, visit: string) {
    sandbox.fates['PUT billpay-loan'] = fate as FateName;
    bankVisit = visit as typeof bankVisit;
    const accountId = ACCOUNTS[pesos] ?? '';
    const getForm = () => getState().billPayment;
    if (getForm().isAwaitingNetworkRequest || !power) {
      return;
    }
    if (
      appNavigator.screenName !== 'BillPayment' ||
      getForm().accountNumber !== accountId ||
      !getForm().createBillPayLoanResponse
    ) {
      appNavigator.goTo('BillPayment');
      dispatch(bills.updateSelectedProduct(power));
      await load(
        bills.createBill({productUuid: power.uuid, accountId, inputType: 'ACCOUNT_NUMBER'}),
      );
      const bill = getForm().createBillResponse;
      const amount = bill?.balance?.amount;
      if (!bill || !amount?.amountE5) {
        return;
      }
      await load(bills.getPaymentOptionsResponse({billUuid: bill.uuid, amount, quantity: 1}));
      const plan = getForm().billPaymentOptions?.paymentOptions.find(
        option => option.isUpfrontPaymentRequired,
      );
      if (!plan) {
        return;
      }
      await load(
        bills.createBillPayLoanResponse({
          billUuid: bill.uuid,
          loanSessionUuid: '',
          repaymentOptionUuid: plan.uuid,
          amount,
          quantity: 1,
          deviceStateRequest: null,
        }),
      );
    }
    const card = findCard(brand);
    if (card && getForm().createBillPayLoanResponse && !readAlert()) {
      latest = accountId;
      confirm({form: `bill of ${accountId}`, name: accountId});
      dispatch(setSelectedDebitCard(card));
      await pay(bills.confirmBillPayLoan({requiresDebitCard: true, addBillerToRemind: false}));
    }
  },
};

function listDone() {
  const {loans, payments} = accountOf(sandbox.user);
  return [
    ...loans
      .filter(({madeAt}) => madeAt.getTime() >= start)
      .map(({recipientKey, title}) =>
        recipientKey ? `cash for ${recipientKey}` : `bill of ${title.replace(/.*, /, '')}`,
      ),
    ...payments
      .filter(
        ({method, paidAt, parts}) =>
          method !== 'SPEI' &&
          paidAt.getTime() >= start &&
          parts.reduce((sum, {cents}) => sum + cents, 0) === PAYMENT_CENTS,
      )
      .map(({method}) => `payment with ${method}`),
  ];
}

let start = 0;

test('after random walks, the user has read what was made, and nothing was made twice', async () => {
  jest.spyOn(cardPayments, 'handleNextAction').mockImplementation(visitBank);
  await simulate({
    steps,
    topics: [
      pick => `borrow ${pick(FATE_NAMES)} ${pick(['500', '500', '1000'])}`,
      pick => pick(['transfer', `pay answered ${pick(BRANDS)} approve`]),
      pick => `pay ${pick(FATE_NAMES)} ${pick(BRANDS)} ${pick(VISITS)}`,
      pick =>
        `payBill ${pick(FATE_NAMES)} ${pick(['486', '486', '214'])} ${pick(BRANDS_FOR_BILLS)} ${pick(VISITS)}`,
    ],
    prepare() {
      start = Date.now();
      accountOf(sandbox.user).cards = CARDS.map(({number, ...card}) => ({
        ...makeCard(saveCard(number)),
        ...card,
      }));
    },
    formerFaults: [
      ['borrow late 500', 'wait 8', 'borrow refused 500'],
      ['borrow late 500', 'wait 8', 'borrow needsCode 500'],
      ['borrow hanging 500', 'wait 50', 'restart'],
      ['borrow lost 500', 'wait 8', 'pressInAlert 0', 'borrow answered 1000', 'pressInAlert 1'],
      ['pay unanswered Visa approve', 'wait 20', 'pay answered Visa approve', 'wait 8', 'restart'],
      ['payBill answered 486 Visa approveLater', 'payBill answered 486 MasterCard reject'],
    ],
    listDone,
    // The receipts of card payments don't say what was paid.
    readSuccess: () =>
      /^(RepaymentConfirmationV2|SuccessLoan)$/.test(appNavigator.screenName)
        ? latest
        : JSON.stringify(appNavigator.params),
    readErrors() {
      const {billPayment, directLoan, repayment} = getState();
      return {
        bill: billPayment.errorMessage.message,
        cash: directLoan.errorMessage,
        payment: repayment.errorMessage.message,
      };
    },
    clearErrors() {
      dispatch(clearErrorMessage());
      dispatch(cash.clearErrorMessage());
      dispatch(bills.clearErrorMessage());
    },
  });
});
