import assert from 'node:assert/strict';
import {type Journey, journey, press, signIn} from './support';

/** Accepts the offer for users with a late payment, up to the button that has to be held. */
async function commitToPlan(person: Journey) {
  const {page} = person;
  await signIn(person);
  await press(page, 'See plans');
  await page.getByRole('radio', {name: /^4 installments/}).click();
  await press(page, 'Continue');
  await page.getByText('Payment schedule').waitFor();
  await press(page, 'Confirm');
  await page.getByRole('heading', {name: 'Payment commitment'}).waitFor();
}

/** Holds the button until the outcome appears. */
async function hold({page}: Journey, outcome: string) {
  await page.getByRole('button', {name: 'Confirm'}).last().hover();
  await page.mouse.down();
  await page.getByText(outcome).waitFor();
  await page.mouse.up();
}

journey(
  'Refinancing: one plan takes the place of all debts',
  async person => {
    const {page} = person;
    await commitToPlan(person);
    await hold(person, 'Thank you for your commitment!');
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
  'Refinancing: a refusal is shown, and the button also works without holding it',
  async person => {
    const {page} = person;
    person.expectError(/400/);
    await commitToPlan(person);
    await person.refuse('refinanced-loan', 400, {message: 'Not today'});
    await hold(person, 'Not today');
    await press(page, 'OK');
    assert.equal(await page.getByText('Thank you for your commitment!').count(), 0);

    await page.getByRole('button', {name: 'Confirm'}).last().press('Enter');
    await page.waitForTimeout(1000);
    await page.getByRole('button', {name: 'Press again to confirm'}).press('Enter');
    await page.getByText('Thank you for your commitment!').waitFor();
  },
  {phone: '5512348211'},
);
