import assert from 'node:assert/strict';
import {test} from 'node:test';
import {callBackEnd, logIn} from './backEnd';
import {drawPhone} from './phones';

const toCents = (text: string) => Math.round(Number(text.replace(/[$,]/g, '')) * 100);
const toMoney = (cents: number) => ({amountE5: cents * 1000, currencyCode: 'MXN'});

/** Somebody who has signed in, with the calls that they make. */
async function enter(ending?: string) {
  const phone = `+52${drawPhone(ending)}`;
  const token = await logIn(phone);
  const call = async (method: string, path: string, body?: object) => {
    const {status, answer} = await callBackEnd(method, path, {token, body});
    return {status, ...answer};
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

type Visitor = Awaited<ReturnType<typeof enter>>;

const RECIPIENT = {recipientKey: '646180155123400101'};

/** The first loan for an amount that is offered without a card. */
async function draftLoan({call}: Visitor, cents: number) {
  const {availableAmounts} = await call('GET', 'loan/options');
  const offer = availableAmounts.find(
    ({amount}: {amount: {amount: {amountE5: number}}}) => amount.amount.amountE5 === cents * 1000,
  );
  const repaymentOptionUuid = offer.repaymentOptions[0].uuid;
  return (await call('POST', 'direct-loan', {...RECIPIENT, repaymentOptionUuid})).loanInfo;
}

test('The payments of each plan add up to its total', async () => {
  const {call} = await enter();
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

test('A loan takes its amount from the credit, once, and for its owner alone', async () => {
  const person = await enter('88');
  const stranger = await enter();
  const [loan, other] = [await draftLoan(person, 2_000_00), await draftLoan(person, 2_000_00)];
  assert.equal((await stranger.call('PUT', 'direct-loan', loan)).status, 404);
  assert.equal(await person.readCredit(), 3_200_00);

  const first = await person.call('PUT', 'direct-loan', loan);
  const again = await person.call('PUT', 'direct-loan', loan);
  assert.equal(first.status, 200);
  assert.deepEqual(again, first);
  assert.equal(await person.readCredit(), 1_200_00);

  const refusal = await person.call('PUT', 'direct-loan', other);
  assert.equal(refusal.status, 400);
  assert.match(refusal.message, /\$1,200\.00/);
});

test('A transfer pays what is due first, and gives its credit back', async () => {
  const {phone, call, readCredit, readDebt} = await enter();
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

test('A card pays once, however often the payment is asked for', async () => {
  const {call, readDebt, addCard} = await enter();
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
  assert.equal(refused.error.declineCode, 'insufficient_funds');
  assert.equal(await readDebt(), debt - 200_00);
});
