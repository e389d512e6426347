import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {readCredit, toNumber} from './amounts';
import {callBackEnd} from './backEnd';
import {addCard, CARD_WITH_QUESTION, findBankPage} from './cards';
import {findFocusedHeading} from './keyboard';
import {drawPhone} from './phones';
import {
  type Journey,
  journey,
  press,
  returnToApp,
  signIn,
  typePin,
  waitForConfirmation,
} from './support';

const CARD_WITHOUT_MONEY = '4000000000009995';
const CARD_COUNTED_LATE = '4000000000000077';

const readDebt = async (page: Page) =>
  toNumber(await page.getByRole('radio', {name: 'Total balance'}).innerText());

async function openPayment(person: Journey) {
  const {page} = person;
  await signIn(person);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
}

const waitForReceipt = (page: Page) =>
  findFocusedHeading(page, 'Thank you for your payment!').waitFor();

journey('Pay: the bank agrees, less is owed, and the credit grows', async person => {
  const {page} = person;
  await signIn(person);
  const credit = await readCredit(page);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  const debt = await readDebt(page);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITH_QUESTION);
  const button = page.getByRole('button', {name: /^Pay \$/});
  const paid = toNumber(await button.innerText());
  await button.dblclick();
  await findBankPage(page).contentFrame().getByRole('button', {name: 'Approve'}).click();
  await waitForReceipt(page);
  await page.getByText('Visa *3155').waitFor();
  // The receipt leads home, not back to the payments.
  await press(page, 'Ok');
  assert.ok((await readCredit(page)) > credit);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  assert.equal(await readDebt(page), Number((debt - paid).toFixed(2)));
});

journey(
  'Pay: what nobody needs for it never comes, and nothing is asked for twice',
  async person => {
    const {page} = person;
    await signIn(person);
    await page.route(/paid-loans|use-everywhere-statement/, () => {});
    await page.getByRole('tab', {name: 'Payments'}).click();
    await press(page, 'Pay');
    await press(page, 'Pay with debit card');
    await page.getByRole('radio', {name: /4242/}).click();
    const asked: string[] = [];
    page.on('response', response => {
      if (response.url().endsWith('/cards/make-payment')) {
        page.on('request', request => {
          if (request.method() === 'GET' && /api\/(?!card-processor)/.test(request.url())) {
            asked.push(request.url());
          }
        });
      }
    });
    await press(page, /^Pay \$/);
    await waitForReceipt(page);
    await page.waitForTimeout(1000);
    assert.ok(asked.length > 0);
    assert.deepEqual(asked, [...new Set(asked)]);
  },
);

journey('Pay: while the back end has yet to count it, nobody is charged twice', async person => {
  const {page} = person;
  await openPayment(person);
  const debt = await readDebt(page);
  const charges: string[] = [];
  page.on('response', async response => {
    if (response.url().endsWith('/cards/make-payment')) {
      charges.push((await response.json()).paymentIntentClientSecret);
    }
  });
  // The last instalment, paid by card as well, was as high as this one.
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_COUNTED_LATE);
  await press(page, /^Pay \$/);
  await waitForReceipt(page);

  await press(page, 'Ok');
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, 'Pay');
  assert.equal(await readDebt(page), debt);
  await press(page, 'Pay with debit card');
  await page.getByRole('radio', {name: /0077/}).click();
  await press(page, /^Pay \$/);
  await page.getByRole('alert').getByText('You were not charged again').waitFor();
  assert.equal(charges.length, 2);
  assert.equal(charges[0], charges[1]);
});

journey('Pay: a transfer that arrives is told, and not asked for again', async person => {
  const {page} = person;
  await openPayment(person);
  const debt = await readDebt(page);
  await press(page, 'Other amount');
  await page.getByRole('textbox', {name: 'Other amount'}).fill('500');
  // Phones set their clock when they find their network again.
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() - 3_600_000;
  });
  await callBackEnd('POST', 'sandbox/transfers', {body: {phone: `+52${person.phone}`, pesos: 500}});
  await returnToApp(page);
  await page.getByText('We received your payment of $500.00.').waitFor();
  assert.equal(await readDebt(page), debt - 500);
  await page.getByRole('radio', {name: 'Upcoming payment', checked: true}).waitFor();
});

journey('Pay: a card without money is refused, and nothing changes', async person => {
  const {page} = person;
  await openPayment(person);
  const debt = await readDebt(page);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITHOUT_MONEY);
  await press(page, /^Pay \$/);
  await page.getByRole('alert').getByText('Please add funds').waitFor();
  assert.equal(await readDebt(page), debt);
});

journey(
  'Pay: the app ends on the page of the bank, and still tells what came of it',
  async person => {
    const {page} = person;
    await openPayment(person);
    await press(page, 'Pay with debit card');
    await addCard(page, CARD_WITH_QUESTION);
    await press(page, /^Pay \$/);
    const address = (await findBankPage(page).getAttribute('src')) ?? '';
    await page.reload();
    await callBackEnd('POST', address.replace(/^.*\/api\//, ''), {body: {isApproved: true}});
    await typePin(page, '2580');
    await page.getByText('It was made').waitFor();
    await press(page, 'See receipt');
    await waitForReceipt(page);
    await page.getByText('Visa *3155').waitFor();
  },
);

journey('Pay: who closes the page of the bank may still say yes, and hears of it', async person => {
  const {page} = person;
  await openPayment(person);
  await press(page, 'Pay with debit card');
  await addCard(page, CARD_WITH_QUESTION);
  await press(page, /^Pay \$/);
  const address = (await findBankPage(page).getAttribute('src')) ?? '';
  await press(page, 'Close');
  await page.getByText("Your bank hasn't confirmed the payment yet").waitFor();
  await press(page, 'Close');

  // Another card isn't charged for the same without a word.
  await page.getByRole('radio', {name: /4242/}).click();
  await press(page, /^Pay \$/);
  await press(page, 'Back to my bank');
  await findBankPage(page).waitFor();
  await press(page, 'Close');
  await press(page, 'Close');

  await callBackEnd('POST', address.replace(/^.*\/api\//, ''), {body: {isApproved: true}});
  await waitForConfirmation(page);
  await press(page, 'See receipt');
  await waitForReceipt(page);
  await page.getByText('Visa *3155').last().waitFor();
});

journey(
  'Pay: somebody without a card adds one, and pays what they like',
  async person => {
    const {page} = person;
    await openPayment(person);
    await press(page, 'Other amount');
    await page.getByRole('textbox', {name: 'Other amount'}).fill('150');
    await press(page, 'Pay with debit card');
    await addCard(page, '5555555555554444');
    await press(page, 'Pay $150.00');
    await waitForReceipt(page);
    await page.getByText('$150.00').last().waitFor();
  },
  {phone: drawPhone('22')},
);

journey('Pay: the details of a transfer, copied and shared', async person => {
  const {page} = person;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // Not every browser has something to share with.
  await page.evaluate(() => {
    Object.defineProperty(navigator, 'share', {
      async value({text}: ShareData) {
        document.body.dataset.shared = text;
      },
    });
  });
  await openPayment(person);
  const readClipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await press(page, 'Copy CLABE');
  await press(page, 'Copied!');
  const clabe = await readClipboard();
  assert.match(clabe, /^\d{18}$/);
  await press(page, /^Payment amount/);
  await page.getByRole('button', {name: /^Payment amount.*Copied!/}).waitFor();
  assert.match(await readClipboard(), /^\d+\.\d\d$/);
  await press(page, 'Share details');
  assert.match((await page.locator('body').getAttribute('data-shared')) ?? '', new RegExp(clabe));
});
