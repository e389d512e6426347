import assert from 'node:assert/strict';
import {type Journey, journey, press, signIn} from './support';

/**
 * Accepts the refinancing offer for users with a late payment. The next step is to hold the "Confirm" button.
 */
async function acceptOffer(user: Journey) {
  const {page} = user;
  await signIn(user);
  await press(page, 'See plans');
  await page.getByRole('radio', {name: /^4 installments/}).click();
  await press(page, 'Continue');
  await page.getByText('Payment schedule').waitFor();
  await press(page, 'Confirm');
  await page.getByRole('heading', {name: 'Payment commitment'}).waitFor();
}

/** Holds the "Confirm" button until the outcome appears. */
async function holdConfirmButton({page}: Journey, outcome: string) {
  await page.getByRole('button', {name: 'Confirm'}).last().hover();
  await page.mouse.down();
  await page.getByText(outcome).waitFor();
  await page.mouse.up();
}

journey(
  'Refinancing: one loan replaces all debts',
  async user => {
    const {page} = user;
    await acceptOffer(user);
    await holdConfirmButton(user, 'Thank you for your commitment!');
    await press(page, 'Accept');
    await page.getByText('Debt refinanced was successful').waitFor();
    await press(page, 'Done');

    await page.getByRole('tab', {name: /^Payments/}).click();
    await press(page, /^Refinancing/);
    await page.getByRole('button', {name: /^Electro Mezquite/}).waitFor();
  },
  {phone: '5512348111'},
);

journey(
  'Refinancing: a rejection shows its reason, and the button also works with the keyboard',
  async user => {
    const {page} = user;
    user.expectError(/400/);
    await acceptOffer(user);
    await user.refuse('refinanced-loan', 400, {message: 'Not today'});
    await holdConfirmButton(user, 'Not today');
    await press(page, 'OK');
    assert.equal(await page.getByText('Thank you for your commitment!').count(), 0);

    await page.getByRole('button', {name: 'Confirm'}).last().press('Enter');
    await page.waitForTimeout(1000);
    await page.getByRole('button', {name: 'Press again to confirm'}).press('Enter');
    await page.getByText('Thank you for your commitment!').waitFor();
  },
  {phone: '5512348211'},
);
