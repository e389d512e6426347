import assert from 'node:assert/strict';
import {enterPhoneAndCode, findTop, journey, press, pressLast, signIn, typePin} from './support';

journey('Home: the user can see the shops nearby, and return from a category', async user => {
  const {page} = user;
  await signIn(user);
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
  await page.getByRole('switch').click();
  await page.getByRole('heading', {name: 'Near you'}).waitFor();
  await page.getByRole('switch').click();
  await press(page, 'Power');
  await page.getByRole('heading', {name: 'Power'}).waitFor();
  await press(page, 'Back');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
});

journey(
  'Home: a user without credit sees why a shop does not open',
  async user => {
    const {page} = user;
    await enterPhoneAndCode(user);
    await typePin(page, '2580');
    await press(page, 'Explore Tavu');
    await press(page, 'All shops');
    await pressLast(page, /^Bicis Piñón/);
    const reason = page.getByText('Bicis Piñón is only available to users with credit');
    await reason.waitFor();
    // Wait until the toast has slid in from above the screen.
    await page.waitForFunction(
      element => element && element.getBoundingClientRect().top > 0,
      await reason.elementHandle(),
    );
  },
  {phone: '5512341266'},
);

journey('Home: keeps its scroll position when the user returns from a shop', async user => {
  const {page} = user;
  await signIn(user);
  const heading = page.getByRole('heading', {name: 'Seen lately'});
  await heading.scrollIntoViewIfNeeded();
  const top = await findTop(heading);
  await pressLast(page, /^Casa Jacaranda/);
  await page.getByRole('heading', {name: 'Casa Jacaranda'}).waitFor();
  await press(page, 'Back');
  assert.equal(await findTop(heading), top);
});

journey('Home: a section that fails to load is retried', async user => {
  const {page, refuse, expectError} = user;
  expectError(/500/);
  await refuse('v2/app/home/section/1', 500);
  await signIn(user);
  await page.getByRole('button', {name: 'Power'}).waitFor();
});

journey('Home: a failed bootstrap request can be retried', async user => {
  const {page, refuse, expectError} = user;
  expectError(/500/);
  await refuse('v2/bootstrap', 500);
  await signIn(user);
  await press(page, /try again/);
  await page.getByText('$12,450.00').waitFor();
});
