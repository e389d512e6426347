import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {readCredit, waitForCredit} from './amounts';
import {type Journey, journey, press, pressLast, signIn, typePin} from './support';

/** Signs in, chooses a shop and enters an amount. The next screen shows the payment plans. */
async function openPlans(user: Journey, shop: string, amount: string) {
  const {page} = user;
  await signIn(user);
  await page.getByRole('switch').click();
  await press(page, new RegExp(shop));
  await press(page, 'Create virtual card');
  await enterAmount(page, amount);
}

async function enterAmount(page: Page, amount: string) {
  await page.getByRole('textbox', {name: 'Purchase amount'}).fill(amount);
  await press(page, 'Continue');
}

async function choosePlan(page: Page, name: RegExp) {
  await page.getByRole('radio', {name}).first().click();
  await press(page, 'Continue');
}

async function openPayments(page: Page) {
  await press(page, 'Back');
  await press(page, 'Back');
  await page.getByRole('tab', {name: 'Payments'}).click();
}

journey('In a shop: a purchase creates a loan and a virtual card', async user => {
  const {page} = user;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openPlans(user, 'Farmacia La Ceiba', '480');
  await press(page, /^Edit/);
  await enterAmount(page, '1,480.50');
  await page.getByText('$1,480.50', {exact: true}).waitFor();
  await choosePlan(page, /first today/);

  await page.getByRole('radio', {name: /4242/}).click();
  await press(page, 'Select payment method');
  await page.getByText('You pay today').waitFor();
  await page.getByRole('button', {name: 'Continue'}).last().dblclick();

  await page.getByRole('heading', {name: 'Your virtual card'}).waitFor();
  for (const [name, value] of [
    ['Card number', /^\d{16}$/],
    ['Expires', /^\d\d\/\d\d$/],
    ['CVV2', /^\d{3}$/],
  ] as const) {
    await press(page, `Copy: ${name}`);
    assert.match(await page.evaluate(() => navigator.clipboard.readText()), value);
  }
  await openPayments(page);
  // Fails if the shop has two loans, because `waitFor` accepts only one match.
  await page.getByRole('button', {name: /Farmacia La Ceiba.*View/}).waitFor();
  await page.getByRole('tab', {name: 'Home'}).click();
  await waitForCredit(page, credit => credit < 12_450);
});

journey(
  'In a shop: if the card could not be created with the loan, the user can get it later',
  async user => {
    const {page, expectError} = user;
    expectError(/40[03]/);
    await openPlans(user, 'Farmacia La Ceiba', '333');
    await choosePlan(page, /^1 payment/);
    await page.getByText('Your payments').waitFor();
    await pressLast(page, 'Continue');
    await page.getByText('Your card was temporarily frozen').waitFor();

    await press(page, 'Get my card');
    await page.getByRole('heading', {name: 'Your virtual card'}).waitFor();

    await press(page, 'Back');
    await press(page, 'Create virtual card');
    await enterAmount(page, '222');
    await choosePlan(page, /^1 payment/);
    await page.getByText('Your payments').waitFor();
    await pressLast(page, 'Continue');
    await press(page, 'Make payment');
    await page.getByRole('tab', {name: /^Payments/, selected: true}).waitFor();
    await page.getByRole('button', {name: /Farmacia La Ceiba/}).waitFor();
  },
);

journey(
  'In a shop: a loan whose response was lost gets its card, even after a restart',
  async user => {
    const {page, dropResponse, expectError} = user;
    expectError(/400/);
    await openPlans(user, 'Farmacia La Ceiba', '333');
    await choosePlan(page, /^1 payment/);
    await page.getByText('Your payments').waitFor();
    await dropResponse('bnpl-order-loan');
    await pressLast(page, 'Continue');
    await page.getByRole('button', {name: 'Get my card'}).waitFor();

    await page.reload();
    await typePin(page, '2580');
    await page.getByRole('switch').click();
    await press(page, /Farmacia La Ceiba/);
    await press(page, 'Get my card');
    await page.getByRole('heading', {name: 'Your virtual card'}).waitFor();
  },
);

journey(
  'Online: a purchase whose card was never used blocks the next one until it is cancelled',
  async user => {
    const {page} = user;
    async function createCard() {
      await press(page, /Moda Bugambilia/);
      await press(page, 'Start shopping');
      await press(page, /^Go to checkout/);
      await press(page, 'Create virtual card now');
    }
    await signIn(user);
    const credit = await readCredit(page);
    await createCard();
    await enterAmount(page, '429');
    await choosePlan(page, /^1 payment/);
    await page.getByText('Your payments').waitFor();
    const blocked = page.waitForResponse(
      async response =>
        /merchant\/.+\/details$/.test(response.url()) &&
        Boolean((await response.json()).existingLoanBlock),
    );
    await pressLast(page, 'Continue');
    await press(page, /^Copy: Card number/);
    await blocked;
    await press(page, 'Edit');
    await page.getByText('You have an unfinished purchase').waitFor();
    await pressLast(page, 'Close');
    await press(page, 'Close');
    await waitForCredit(page, current => current === credit - 429);

    await createCard();
    await page.getByText('You have an unfinished purchase').waitFor();
    await press(page, 'Cancel credit and continue');
    await page.getByRole('textbox', {name: 'Purchase amount'}).waitFor();
    await pressLast(page, 'Close');
    await press(page, 'Close');
    await waitForCredit(page, current => current === credit);
  },
);

journey(
  'A refund that belongs to no purchase is deducted from the purchase that the user chooses',
  async user => {
    const {page} = user;
    await signIn(user);
    await press(page, 'Choose a purchase');
    const refunds = page.getByText(/came back to you$/);
    await refunds.first().waitFor();
    assert.equal(await refunds.count(), 2);
    await press(page, /from this purchase/);
    await press(page, 'Confirm');
    await refunds.nth(1).waitFor({state: 'detached'});
  },
  {phone: '5512342399'},
);
