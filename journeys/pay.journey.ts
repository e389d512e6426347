import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {readCredit, toNumber, waitForCredit} from './amounts';
import {callBackEnd} from './backEnd';
import {addCard, CARD_WITH_CONFIRMATION, findBankPage} from './cards';
import {findFocusedHeading} from './keyboard';
import {getUnusedPhone} from './phones';
import {type Journey, journey, press, signIn, typePin} from './support';

const CARD_WITHOUT_MONEY = '4000000000009995';
const CARD_BOOKED_LATE = '4000000000000077';

const readDebt = async (page: Page) =>
  toNumber(await page.getByRole('radio', {name: 'Total balance'}).innerText());

async function openPayment(user: Journey) {
  const {page} = user;
  await signIn(user);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
}

const waitForReceipt = (page: Page) =>
  findFocusedHeading(page, 'Thank you for your payment!').waitFor();

journey('Pay: an approved card payment lowers the debt and raises the credit', async user => {
  const {page} = user;
  await signIn(user);
  const credit = await readCredit(page);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  const debt = await readDebt(page);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITH_CONFIRMATION);
  const button = page.getByRole('button', {name: /^Pay \$/});
  const paid = toNumber(await button.innerText());
  await button.dblclick();
  await findBankPage(page).contentFrame().getByRole('button', {name: 'Approve'}).click();
  await waitForReceipt(page);
  // The receipt leads home, not back to the payments.
  await press(page, 'Ok');
  await waitForCredit(page, current => current > credit);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  assert.equal(await readDebt(page), Number((debt - paid).toFixed(2)));
});

journey('Pay: a payment succeeds while unrelated requests hang', async user => {
  const {page} = user;
  await signIn(user);
  await page.route(/paid-loans|use-everywhere-statement/, () => {});
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  await press(page, 'Pay with debit card');
  await page.getByRole('radio', {name: /4242/}).click();
  const requests: string[] = [];
  page.on('response', response => {
    if (response.url().endsWith('/cards/make-payment')) {
      page.on('request', request => {
        if (request.method() === 'GET' && /api\/(?!card-processor)/.test(request.url())) {
          requests.push(request.url());
        }
      });
    }
  });
  await press(page, /^Pay \$/);
  await waitForReceipt(page);
  await page.waitForTimeout(1000);
  assert.ok(requests.length > 0);
  assert.deepEqual(requests, [...new Set(requests)]);
});

journey('Pay: a payment that the debt still includes is not charged again', async user => {
  const {page} = user;
  await openPayment(user);
  const debt = await readDebt(page);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_BOOKED_LATE);
  const button = page.getByRole('button', {name: /^Pay \$/});
  const paid = toNumber(await button.innerText());
  await press(page, /^Pay \$/);
  await waitForReceipt(page);

  await press(page, 'Ok');
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  assert.equal(await readDebt(page), debt);

  // The back end would take this payment for a repetition of the first one.
  await press(page, 'Pay with debit card');
  await page.getByRole('radio', {name: /0077/}).click();
  await press(page, 'Other amount');
  await page.getByRole('textbox', {name: 'Other amount'}).fill(String(paid));
  await press(page, /^Pay \$/);
  await page.getByRole('alert').getByText('You were not charged again').waitFor();
});

journey('Pay: a transfer that arrives lowers the debt in the open form', async user => {
  const {page} = user;
  await openPayment(user);
  const debt = await readDebt(page);
  // Simulate a phone whose clock was an hour fast and has just been corrected.
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() - 3_600_000;
  });
  await callBackEnd('POST', 'sandbox/transfers', {body: {phone: `+52${user.phone}`, pesos: 500}});
  // The next bootstrap payload shows another credit, so the app refetches the debt.
  const rest = (debt - 500).toLocaleString('en', {minimumFractionDigits: 2});
  await page.getByRole('radio', {name: `Total balance $${rest}`}).waitFor({timeout: 60_000});
});

journey('Pay: a card without funds is rejected, and the debt stays the same', async user => {
  const {page} = user;
  await openPayment(user);
  const debt = await readDebt(page);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITHOUT_MONEY);
  await press(page, /^Pay \$/);
  await page.getByRole('alert').getByText('Please add funds').waitFor();
  assert.equal(await readDebt(page), debt);
});

journey(
  'Pay: if the app restarts on the page of the bank, it still reports the outcome',
  async user => {
    const {page} = user;
    await openPayment(user);
    await press(page, 'Pay with debit card');
    await addCard(page, CARD_WITH_CONFIRMATION);
    await press(page, /^Pay \$/);
    const address = (await findBankPage(page).getAttribute('src')) ?? '';
    await page.reload();
    await callBackEnd('POST', address.replace(/^.*\/api\//, ''), {body: {isApproved: true}});
    await typePin(page, '2580');
    await page.getByText('It was made').waitFor();
    await press(page, 'See receipt');
    await page.getByText('Visa *3155').waitFor();
  },
);

journey('Pay: a payment can still be approved after closing the page of the bank', async user => {
  const {page} = user;
  await openPayment(user);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITH_CONFIRMATION);
  await press(page, /^Pay \$/);
  await press(page, 'Close');
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');

  // While the first payment is unconfirmed, the app warns before a payment with another card.
  await page.getByRole('radio', {name: /4242/}).click();
  await press(page, /^Pay \$/);
  await page.getByText('both are charged').waitFor();
  await press(page, 'Close');

  // Paying again with the first card opens the same page of the bank.
  await page.getByRole('radio', {name: /3155/}).click();
  await press(page, /^Pay \$/);
  await findBankPage(page).contentFrame().getByRole('button', {name: 'Approve'}).click();
  await waitForReceipt(page);
});

journey(
  'Pay: a user without a card can add one, and pay another amount',
  async user => {
    const {page} = user;
    await openPayment(user);
    await press(page, 'Other amount');
    await page.getByRole('textbox', {name: 'Other amount'}).fill('150');
    await press(page, 'Pay with debit card');
    await addCard(page, '5555555555554444');
    await press(page, 'Pay $150.00');
    await waitForReceipt(page);
  },
  {phone: getUnusedPhone('22')},
);

journey('Pay: the details of a transfer can be copied', async user => {
  const {page} = user;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openPayment(user);
  const readClipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await press(page, /Interbank CLABE/);
  await page.getByText('Copied!').waitFor();
  assert.match(await readClipboard(), /^\d{18}$/);
  await press(page, /^Payment amount/);
  await page.getByRole('button', {name: /^Payment amount.*Copied!/}).waitFor();
  assert.match(await readClipboard(), /^\d+\.\d\d$/);
});
