import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {holdRequests, type Journey, journey, press, signIn, tapOn, tapTwice} from './support';

/** Checks that the "Confirm" button is still there, and that a single press on it confirms the loan. */
async function confirmOnce(page: Page, successText: string) {
  const confirm = page.getByRole('button', {name: /^Confirm/});
  await confirm.click();
  await page.getByText(successText).first().waitFor();
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', {name}).first();

async function getCash({page}: Journey) {
  await press(page, 'Withdraw');
  await tapTwice(page, radio(page, '$2,000.00'));
  await radio(page, /^4 installments/).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
  await tapTwice(page, button(page, 'Done'));
  await confirmOnce(page, 'Your loan is on its way!');
}

async function payBill({page}: Journey) {
  await press(page, 'Gas');
  await tapTwice(page, button(page, /^Gas Colibrí/));
  await page.getByRole('textbox', {name: 'Account number'}).fill('1234567995');
  await tapTwice(page, button(page, 'Done'));
  await page.getByRole('textbox', {name: 'Amount'}).fill('200');
  await tapTwice(page, button(page, 'Done'));
  await radio(page, /4 payments/).click();
  await confirmOnce(page, 'Payment was made to Gas Colibrí');
}

async function financePurchase({page}: Journey) {
  await page.getByRole('tab', {name: 'Card'}).click();
  await tapTwice(page, button(page, 'Get my card'));
  await tapTwice(page, button(page, 'Accept contract'));
  await tapTwice(page, button(page, /^Librería El Ahuehuete/).first());
  await tapTwice(page, button(page, 'Finance').first());
  await tapTwice(page, radio(page, /6 payments/));
  await tapTwice(page, button(page, 'Continue').last());
  await confirmOnce(page, 'Your purchase was financed!');
}

async function buyInShop({page}: Journey) {
  await page.getByRole('switch').click();
  await tapTwice(page, button(page, /Farmacia La Ceiba/).first());
  await tapTwice(page, button(page, 'Create virtual card'));
  await page.getByRole('textbox', {name: 'Purchase amount'}).fill('480');
  await tapTwice(page, button(page, 'Continue').last());
  await tapTwice(page, radio(page, /4 payments/));
  await tapTwice(page, button(page, 'Continue').last());
  await tapTwice(page, radio(page, /4242/));
  await tapTwice(page, button(page, 'Select payment method'));
  await confirmOnce(page, 'Your virtual card');
}

for (const [what, walk] of Object.entries({
  cash: getCash,
  'a bill': payBill,
  'a financed purchase': financePurchase,
  'a purchase in a shop': buyInShop,
})) {
  journey(`A double tap never confirms what has just appeared: ${what}`, async user => {
    await signIn(user);
    await walk(user);
  });
}

/**
 * Signs in and fills in the form for a loan. The next step is to press "Done", which requests the loan's
 * terms.
 */
async function fillInLoan(user: Journey) {
  const {page} = user;
  await signIn(user);
  await press(page, 'Withdraw');
  await radio(page, '$2,000.00').click();
  await radio(page, /^4 installments/).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
}

journey('Tapping "Done" four times, 0.3 s apart, confirms nothing', async user => {
  const {page} = user;
  await fillInLoan(user);
  const confirmations: string[] = [];
  page.on('request', request => request.method() === 'PUT' && confirmations.push(request.url()));
  await tapTwice(page, button(page, 'Done'), 4);
  assert.deepEqual(confirmations, []);
  await confirmOnce(page, 'Your loan is on its way!');
  assert.equal(confirmations.length, 1);
});

journey(
  'On a slow network, a second tap just as "Confirm" appears confirms nothing',
  async user => {
    const {page} = user;
    await fillInLoan(user);
    const release = await holdRequests(page, '**/direct-loan');
    const tapAgain = await tapOn(page, button(page, 'Done'));
    await page.waitForTimeout(800);
    release();
    await button(page, /^Confirm/).waitFor();
    await tapAgain();
    await confirmOnce(page, 'Your loan is on its way!');
  },
);

journey('Pressing "Confirm" every half second confirms within 2 s', async user => {
  const {page} = user;
  await fillInLoan(user);
  await button(page, 'Done').click();
  const confirm = button(page, /^Confirm/);
  await confirm.waitFor();
  const {x = 0, y = 0} = (await confirm.boundingBox()) ?? {};
  const confirmation = page.waitForRequest(request => request.method() === 'PUT', {timeout: 2000});
  const presses = setInterval(() => page.mouse.click(x + 20, y + 20), 500);
  await confirmation.finally(() => clearInterval(presses));
  await page.getByText('Your loan is on its way!').first().waitFor();
});

journey('Pressing "Back" three times, 0.4 s apart, goes back three screens', async user => {
  const {page} = user;
  await signIn(user);
  await page.getByRole('tab', {name: 'Account'}).click();
  await press(page, 'Settings');
  await press(page, 'Security');
  await press(page, 'Update PIN');
  await page.getByRole('textbox', {name: 'Current PIN'}).waitFor();
  await tapTwice(page, button(page, 'Back').last(), 3, 400);
  await page.getByRole('tab', {name: 'Account'}).waitFor();
  await button(page, 'Settings').click();
});
