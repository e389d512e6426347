import assert from 'node:assert/strict';
import {holdRequests, journey, press, signIn} from './support';

journey('Card: a user gets the virtual card, and sees its purchases and statements', async user => {
  const {page} = user;
  await signIn(user);
  await page.getByRole('tab', {name: 'Card'}).click();
  await press(page, 'Get my card');
  await page.getByRole('heading', {name: 'Contract'}).waitFor();
  await press(page, 'Accept contract');

  await press(page, /^Card number/);
  await page.getByText(/^\d{4} \d{4} \d{4} \d{4}$/).waitFor();
  await press(page, 'Settings');
  await press(page, 'Back');

  await press(page, /^Balance/);
  await page.getByRole('dialog').getByText('Your balance').waitFor();
  await press(page, 'Close');

  await press(page, /Librería El Ahuehuete/);
  await page.getByText('Approved').waitFor();
  await press(page, 'Back');

  await press(page, 'See all');
  await page
    .getByRole('button', {name: /^\w+ \d+ - \w+ \d+$/})
    .last()
    .click();
  await press(page, /transactions/i);
  await page.getByText('Opening balance').waitFor();
  await press(page, 'Back');
  await press(page, 'Back');
  await page.getByText(/^Pending transactions/).waitFor();
});

journey('Card: creating a virtual card sends no duplicate requests', async user => {
  const {page} = user;
  // The home screen fetches the bills, too. Wait for that request, so that it isn't counted.
  const bills = page.waitForResponse('**/bills-to-pay');
  await signIn(user);
  await bills;
  await page.getByRole('tab', {name: 'Card'}).click();
  await press(page, 'Get my card');
  await page.getByRole('heading', {name: 'Contract'}).waitFor();
  const queries: string[] = [];
  page.on('request', request => {
    if (request.method() === 'GET' && request.url().includes('/api/')) {
      queries.push(request.url());
    }
  });
  await press(page, 'Accept contract');
  await page.getByRole('button', {name: /^Librería El Ahuehuete/}).waitFor();
  await page.waitForTimeout(2000);
  assert.ok(queries.length > 2);
  assert.deepEqual(queries, [...new Set(queries)]);
});

journey('Card: leaving the tab masks the card number', async user => {
  const {page} = user;
  const revealedNumber = page.getByText(/^\d{4} \d{4} \d{4} \d{4}$/);
  await signIn(user);
  await page.getByRole('tab', {name: 'Card'}).click();
  await press(page, 'Get my card');
  await press(page, 'Accept contract');
  await press(page, /^Card number/);
  await revealedNumber.waitFor();
  await page.getByRole('tab', {name: 'Home'}).click();
  await page.getByRole('tab', {name: 'Card'}).click();
  await page.getByRole('button', {name: /^Card number/}).waitFor();
  assert.equal(await revealedNumber.count(), 0);
});

journey(
  'Card: cards that failed to load are refetched when the user returns to the tab',
  async user => {
    const {page, expectError} = user;
    expectError(/ERR_FAILED/);
    await signIn(user);
    const details = '**/user/use-everywhere/details';
    const card = page.getByRole('tab', {name: 'Card'});
    const tryAgain = page.getByRole('button', {name: /try again/i});
    await page.route(details, route => route.abort());
    await card.click();
    await tryAgain.click();
    await tryAgain.waitFor();

    await page.unroute(details);
    const release = await holdRequests(page, details);
    await page.getByRole('tab', {name: 'Home'}).click();
    await card.click();
    // While the cards are loading again, placeholders replace the error.
    await page.getByRole('progressbar').waitFor();
    assert.equal(await tryAgain.count(), 0);
    release();
    await page.getByRole('button', {name: 'Get my card'}).waitFor();
  },
);
