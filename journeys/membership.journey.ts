import assert from 'node:assert/strict';
import {getUnusedPhone} from './phones';
import {type Journey, journey, press, signIn} from './support';

const openTab = ({page}: Journey, name: string) => page.getByRole('tab', {name}).click();

/** Opens the screen for the subscription, starting from the account. */
async function openSubscription({page}: Journey) {
  await press(page, 'Settings');
  await press(page, 'ZUZ Evuz subscription');
  await page.getByText('Status', {exact: true}).waitFor();
}

/** Accepts the subscription and the loan that pays for it, and returns to the account. */
async function subscribe({page}: Journey) {
  await press(page, 'Subscribe');
  await page.getByText('$174.00').first().waitFor();
  await press(page, /^ACCEPT/);
  await page.getByRole('heading', {name: 'Welcome to ZUZ Evuz!'}).waitFor();
  await press(page, 'No, thanks');
}

journey(
  'Membership: a VIP user can subscribe, cancel the renewal and renew again',
  async user => {
    const {page} = user;
    await signIn(user);
    await openTab(user, 'Account');
    await press(page, 'Take a look');
    await subscribe(user);
    assert.equal(await page.getByRole('button', {name: 'Take a look'}).count(), 0);

    await openSubscription(user);
    await press(page, 'Cancel subscription');
    await press(page, 'OK');
    await page.getByText("Active, won't renew").waitFor();
    await press(page, 'Renew subscription');
    await page.getByText('Active', {exact: true}).waitFor();

    await press(page, 'Back');
    await press(page, 'Back');
    await openTab(user, 'Payments');
    await page.getByRole('button', {name: /^ZUZ Evuz subscription/}).waitFor();
  },
  {phone: getUnusedPhone('14')},
);

journey(
  'Membership: a lapsed subscription can be bought again',
  async user => {
    const {page} = user;
    await signIn(user);
    await openTab(user, 'Account');
    await openSubscription(user);
    await page.getByText('Lapsed').waitFor();
    await press(page, 'Renew subscription');
    await subscribe(user);
    await openSubscription(user);
    await page.getByText('Active', {exact: true}).waitFor();
  },
  {phone: getUnusedPhone('16')},
);
