import assert from 'node:assert/strict';
import {findTop, holdRequests, journey, press, signIn} from './support';

journey(
  'Payments: the next payment opens a list of its loans, and the user can go back',
  async user => {
    const {page} = user;
    await signIn(user);
    await page.getByRole('tab', {name: 'Payments'}).click();
    const next = page
      .getByRole('tabpanel', {name: 'Upcoming payments'})
      .getByRole('button')
      .first();
    const amount = await next.getByText('$').innerText();
    await page.getByText('Upcoming payment', {exact: true}).waitFor();
    await next.click();

    await page.getByText('This payment includes').waitFor();
    await page.getByText(amount).filter({visible: true}).first().waitFor();
    await press(page, /Electro Mezquite/);
    await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();

    await press(page, 'Back');
    await page.getByText('This payment includes').waitFor();
    await press(page, 'Back');
    await page.getByRole('tab', {name: /^Payments/, selected: true}).waitFor();
    await page.getByRole('tab', {name: 'Past payments'}).click();
    await page
      .getByRole('tabpanel', {name: 'Past payments'})
      .getByRole('button', {name: /Paid on/})
      .first()
      .waitFor();
  },
);

journey(
  'Payments and account: a section that loads late or fails causes no layout shift',
  async user => {
    const {page, refuse, expectError} = user;
    await signIn(user);
    const releasePayments = await holdRequests(page, /make-payment-details/);
    await page.getByRole('tab', {name: 'Payments'}).click();
    const payments = page.getByRole('tab', {name: 'Past payments'});
    const loans = page.getByRole('heading', {name: 'Active loans'});
    const tops = [await findTop(payments), await findTop(loans)];
    releasePayments();
    await press(page, 'Pay');
    await press(page, 'Back');
    assert.deepEqual([await findTop(payments), await findTop(loans)], tops);

    expectError(/500/);
    await refuse('v2/app/account', 500);
    const releaseAccount = await holdRequests(page, /v2\/app\/account$/);
    await page.getByRole('tab', {name: 'Account'}).click();
    const invitation = page.getByText('Invite and earn $200.00').last();
    const top = await findTop(invitation);
    releaseAccount();
    await press(page, 'Try again');
    await page.getByRole('heading', {name: 'Your Tavu credit'}).waitFor();
    assert.equal(await findTop(invitation), top);
  },
);
