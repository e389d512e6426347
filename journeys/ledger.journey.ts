import assert from 'node:assert/strict';
import {test} from 'node:test';
import {callBackEnd, logIn} from './backEnd';
import {getUnusedPhone} from './phones';

const toCents = (text: string) => Math.round(Number(text.replace(/[$,]/g, '')) * 100);
const toMoney = (cents: number) => ({amountE5: cents * 1000, currencyCode: 'MXN'});

/** Logs in as a user with an unused account. Returns functions that send requests as this user. */
async function openAccount(ending?: string) {
  const phone = `+52${getUnusedPhone(ending)}`;
  const token = await logIn(phone);
  const call = async (method: string, path: string, body?: object) => {
    const {status, data} = await callBackEnd(method, path, {token, body});
    return {status, ...data};
  };
  return {
    phone,
    call,
    async readCredit(): Promise<number> {
      const {creditBalance} = await call('GET', 'v2/bootstrap');
      return toCents(creditBalance.total.available.displayValue);
    },
    async readDebt(): Promise<number> {
      const {totalDue} = await call('GET', 'v2/app/repayment/make-payment-details');
      return toCents(totalDue.displayValue);
    },
    async addCard(number: string): Promise<string> {
      const {id} = await call('POST', 'card-processor/payment-methods', {number});
      return (await call('POST', 'v2/cards', {paymentMethodId: id})).uuid;
    },
  };
}

type Account = Awaited<ReturnType<typeof openAccount>>;

const RECIPIENT = {recipientKey: '646180155123400101'};

/** Requests a loan of this amount, with the first plan that the back end offers. */
async function requestLoan({call}: Account, cents: number) {
  const {availableAmounts} = await call('GET', 'loan/options');
  const offer = availableAmounts.find(
    ({amount}: {amount: {amount: {amountE5: number}}}) => amount.amount.amountE5 === cents * 1000,
  );
  const repaymentOptionUuid = offer.repaymentOptions[0].uuid;
  return (await call('POST', 'direct-loan', {...RECIPIENT, repaymentOptionUuid})).loanInfo;
}

test('The payments of each plan add up to its total', async () => {
  const {call} = await openAccount();
  const {availableAmounts} = await call('GET', 'loan/options');
  for (const {uuid, title} of availableAmounts.at(-1).repaymentOptions) {
    const body = {...RECIPIENT, repaymentOptionUuid: uuid};
    const {breakdown, schedule} = (await call('POST', 'direct-loan', body)).loanInfo;
    const sum = schedule.reduce(
      (total: number, {value}: {value: string}) => total + toCents(value),
      0,
    );
    assert.equal(sum, toCents(breakdown.at(-1).value), title);
  }
});

test('A loan lowers the credit once, and only its owner can confirm it', async () => {
  const user = await openAccount('88');
  const otherUser = await openAccount();
  const [loan, other] = [await requestLoan(user, 2_000_00), await requestLoan(user, 2_000_00)];
  assert.equal((await otherUser.call('PUT', 'direct-loan', loan)).status, 404);
  assert.equal(await user.readCredit(), 3_200_00);

  const first = await user.call('PUT', 'direct-loan', loan);
  const again = await user.call('PUT', 'direct-loan', loan);
  assert.equal(first.status, 200);
  assert.deepEqual(again, first);
  assert.equal(await user.readCredit(), 1_200_00);

  const refusal = await user.call('PUT', 'direct-loan', other);
  assert.equal(refusal.status, 400);
  assert.match(refusal.message, /\$1,200\.00/);
});

test('A transfer pays the next payment first, and raises the credit', async () => {
  const {phone, call, readCredit, readDebt} = await openAccount();
  const [credit, debt] = [await readCredit(), await readDebt()];
  const readDue = async () => (await call('GET', 'v2/app/repayment/upcoming-payments')).payments;
  const [first, second] = await readDue();
  const pesos = toCents(first.amountValue.displayValue) / 100 + 10;
  await call('POST', 'sandbox/transfers', {phone, pesos});
  const [next] = await readDue();
  assert.equal(next.key, second.key);
  assert.equal(
    toCents(next.amountValue.displayValue),
    toCents(second.amountValue.displayValue) - 10_00,
  );
  assert.equal(await readDebt(), debt - pesos * 100);

  await call('POST', 'sandbox/transfers', {phone, pesos: 100_000});
  assert.equal(await readDebt(), 0);
  assert.ok((await readCredit()) > credit);
});

test('Repeating a card payment with the same key charges the card once', async () => {
  const {call, readDebt, addCard} = await openAccount();
  const pay = async (cardUuid: string) => {
    const body = {cardUuid, amount: toMoney(100_00), idempotencyKey: 'one and the same'};
    return (await call('POST', 'cards/make-payment', body)).paymentIntentClientSecret;
  };
  const debt = await readDebt();

  const cardWithQuestion = await addCard('4000002500003155');
  const payment = await pay(cardWithQuestion);
  assert.equal(await pay(cardWithQuestion), payment);
  assert.equal(await readDebt(), debt);
  await call('POST', `card-processor/bank/${payment}`, {isApproved: true});
  await call('POST', `card-processor/bank/${payment}`, {isApproved: true});
  assert.equal(await pay(cardWithQuestion), payment);
  assert.equal(await readDebt(), debt - 100_00);

  const cardWithBadConnection = await addCard('4000000000000119');
  const lost = await pay(cardWithBadConnection);
  await assert.rejects(call('GET', `card-processor/payment-intents/${lost}`));
  assert.equal((await call('GET', `card-processor/payment-intents/${lost}`)).status, 'succeeded');
  assert.equal(await readDebt(), debt - 200_00);

  const cardWithoutMoney = await addCard('4000000000009995');
  const refused = await call(
    'GET',
    `card-processor/payment-intents/${await pay(cardWithoutMoney)}`,
  );
  assert.equal(refused.lastPaymentError.declineCode, 'insufficient_funds');
  assert.equal(await readDebt(), debt - 200_00);
});
