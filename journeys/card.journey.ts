import assert from 'node:assert/strict';
import {journey, press, signIn} from './support';

journey('A person gets the virtual card, and sees what was bought with it', async person => {
  const {page} = person;
  await signIn(person);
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
  await page.getByText('$428.00').waitFor();
  await press(page, 'Back');

  await press(page, 'See all');
  await press(page, /November/);
  await press(page, /transactions/i);
  await page.getByText('Opening balance').waitFor();
});

journey('Cards that could not be loaded come back by themselves, or when asked for', async person => {
  const {page, expectError} = person;
  expectError(/ERR_FAILED/);
  await signIn(person);
  const details = '**/user/use-everywhere/details';
  await page.route(details, route => route.abort());
  const card = page.getByRole('tab', {name: 'Card'});
  const offer = page.getByRole('button', {name: 'Get my card'});
  await card.click();
  await page.getByRole('button', {name: /try again/i}).waitFor();

  // Whoever waits sees that something is on its way, and no message of before.
  await page.unroute(details);
  await page.route(details, async route => {
    await new Promise(resolve => setTimeout(resolve, 1500));
    await route.continue();
  });
  await press(page, /try again/i);
  await page.getByRole('progressbar').waitFor();
  assert.equal(await page.getByRole('button', {name: /try again/i}).count(), 0);
  await offer.waitFor();
});
