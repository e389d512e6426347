import assert from 'node:assert/strict';
import {readCredit, toNumber} from './amounts';
import {getUnusedPhone} from './phones';
import {type Journey, journey, press, signIn} from './support';

async function openAccount(user: Journey) {
  await signIn(user);
  await user.page.getByRole('tab', {name: 'Account'}).click();
  await user.page.getByRole('heading', {name: 'My account'}).waitFor();
}

journey('Account: the screen shows the available, used and total credit', async user => {
  const {page} = user;
  await signIn(user);
  const onHome = await readCredit(page);
  await page.getByRole('tab', {name: 'Account'}).click();

  const summary = await page.getByRole('button', {name: /Credit available/}).innerText();
  const [available, used = 0, total = 0] = (summary.match(/\$[\d,.]+/g) ?? []).map(toNumber);
  assert.equal(available, onHome);
  assert.equal(onHome + used, total);
});

journey(
  'Account: a late payment that does not count towards VIP is explained',
  async user => {
    const {page} = user;
    await openAccount(user);
    await press(page, /Pay your quincenas on time/);
    await page.getByRole('heading', {name: 'Your quincenas', exact: true}).waitFor();
    await press(page, /Was late/);
    await page.getByText(/This payment was late/).waitFor();
  },
  {phone: getUnusedPhone('11')},
);

journey(
  'Account: a VIP user sees all benefits, and how to keep them',
  async user => {
    const {page} = user;
    await openAccount(user);
    await press(page, /See all of your benefits/);
    await page.getByText('Priority support, every day of the year').waitFor();
    await page.getByRole('heading', {name: 'Stay a'}).waitFor();
  },
  {phone: getUnusedPhone('14')},
);

journey('Account: a screen explains the goal of the payment streak', async user => {
  const {page} = user;
  await openAccount(user);
  await press(page, /Your streak/);
  await page.getByRole('heading', {name: 'Payment streaks'}).waitFor();
  await press(page, 'Learn more: Your goal');
  await page.getByText(/Quincenas left/).waitFor();
  await page.getByRole('dialog').getByText('Close').click();
  await page.getByRole('dialog').waitFor({state: 'detached'});
});
