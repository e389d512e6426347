import assert from 'node:assert/strict';
import {drawPhone} from './phones';
import {type Journey, journey, press, signIn} from './support';

const openTab = ({page}: Journey, name: string) => page.getByRole('tab', {name}).click();

/** From the account to the subscription under its settings. */
async function openSubscription({page}: Journey) {
  await press(page, 'Settings');
  await press(page, 'ZUZ Evuz subscription');
  await page.getByText('Status', {exact: true}).waitFor();
}

/** From the offer to the account, by way of the loan that pays for the subscription. */
async function subscribe({page}: Journey) {
  await press(page, 'Subscribe');
  await page.getByText('$174.00').first().waitFor();
  await press(page, /^ACCEPT/);
  await page.getByRole('heading', {name: 'Welcome to ZUZ Evuz!'}).waitFor();
  await press(page, 'No, thanks');
}

journey(
  'Membership: a VIP member subscribes, stops the renewal, and takes it up again',
  async person => {
    const {page} = person;
    await signIn(person);
    await openTab(person, 'Account');
    await press(page, 'Take a look');
    await subscribe(person);
    assert.equal(await page.getByRole('button', {name: 'Take a look'}).count(), 0);

    await openSubscription(person);
    await press(page, 'Cancel subscription');
    await press(page, 'OK');
    await page.getByText("Active, won't renew").waitFor();
    await press(page, 'Renew subscription');
    await page.getByText('Active', {exact: true}).waitFor();

    await press(page, 'Back');
    await press(page, 'Back');
    await openTab(person, 'Payments');
    await page.getByRole('button', {name: /^ZUZ Evuz subscription/}).waitFor();
  },
  {phone: drawPhone('14')},
);

journey(
  'Membership: one that has lapsed is bought again',
  async person => {
    const {page} = person;
    await signIn(person);
    await openTab(person, 'Account');
    await openSubscription(person);
    await page.getByText('Lapsed').waitFor();
    await press(page, 'Subscribe again');
    await subscribe(person);
    await openSubscription(person);
    await page.getByText('Active', {exact: true}).waitFor();
  },
  {phone: drawPhone('16')},
);
