import assert from 'node:assert/strict';
import {readCredit, toNumber} from './amounts';
import {drawPhone} from './phones';
import {type Journey, journey, press, signIn} from './support';

async function openAccount(person: Journey) {
  await signIn(person);
  await person.page.getByRole('tab', {name: 'Account'}).click();
  await person.page.getByRole('heading', {name: 'My account'}).waitFor();
}

journey('The account tells how the credit stands', async person => {
  const {page} = person;
  await signIn(person);
  const onHome = await readCredit(page);
  await page.getByRole('tab', {name: 'Account'}).click();

  const summary = await page.getByRole('button', {name: /Credit available/}).innerText();
  const [available, used = 0, total = 0] = (summary.match(/\$[\d,.]+/g) ?? []).map(toNumber);
  assert.equal(available, onHome);
  assert.equal(onHome + used, total);
});

journey(
  'On the way to VIP, a payment that did not count is explained',
  async person => {
    const {page} = person;
    await openAccount(person);
    await press(page, /Pay your quincenas on time/);
    await page.getByRole('heading', {name: 'Your quincenas', exact: true}).waitFor();
    await press(page, /Was late/);
    await page.getByText(/This payment was late/).waitFor();
  },
  {phone: drawPhone('11')},
);

journey(
  'A VIP sees every benefit, and how to keep them',
  async person => {
    const {page} = person;
    await openAccount(person);
    await press(page, /See all of your benefits/);
    await page.getByText('Priority support, every day of the year').waitFor();
    await page.getByRole('heading', {name: 'Stay a'}).waitFor();
  },
  {phone: drawPhone('14')},
);

journey('A streak of payments leads to a reward', async person => {
  const {page} = person;
  await openAccount(person);
  await press(page, /Your streak/);
  await page.getByRole('heading', {name: 'Payment streaks'}).waitFor();
  await press(page, 'Learn more: Your goal');
  await page.getByText(/Quincenas left/).waitFor();
  await page.getByRole('dialog').getByText('Close').click();
  await page.getByRole('dialog').waitFor({state: 'detached'});
});
