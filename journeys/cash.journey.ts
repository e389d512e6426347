import {
  CLABE,
  fillInCashForm,
  type Journey,
  journey,
  press,
  signIn,
  typePin,
  waitForConfirmation,
} from './support';

const MUST_PROVE_IDENTITY = {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'};

journey('Cash: a loan is sent to an account, and appears under payments', async user => {
  const {page} = user;
  await signIn(user);
  await page.getByText('$12,450.00').waitFor();
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByText('Total', {exact: true}).waitFor();

  // If the user changes the bank account, the requested loan can't be confirmed any more.
  const clabe = page.getByRole('textbox', {name: 'CLABE'});
  await clabe.fill('123');
  await page.getByRole('button', {name: 'Confirm'}).waitFor({state: 'detached'});
  await clabe.fill(CLABE);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).dblclick();
  await page.getByText('Your loan is on its way!').waitFor();
  for (const fact of [CLABE, '4 installments']) {
    await page.getByText(fact, {exact: true}).first().waitFor();
  }
  await page.goBack();

  await page.getByText('$10,450.00').waitFor();
  await page.getByRole('tab', {name: 'Payments'}).click();
  await page.getByText('Cash loan', {exact: true}).waitFor();
});

journey('Cash: a plan that is paid by card requires a card', async user => {
  const {page} = user;
  await signIn(user);
  await fillInCashForm(page);
  await page.getByRole('radio', {name: /charged to your card/}).click();
  await press(page, 'Done');
  await press(page, 'Add or select a card');
  await page.getByRole('radio', {name: /4242/}).click();
  await press(page, 'Select payment method');
  await press(page, /^Confirm/);
  await page.getByText('Your loan is on its way!').waitFor();
});

journey('Cash: a loan whose response was lost is found, and not duplicated', async user => {
  const {page, dropResponse} = user;
  await signIn(user);
  await page.getByText('$12,450.00').waitFor();
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  await dropResponse('direct-loan');
  await press(page, /^Confirm/);
  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
  await page.goBack();
  await page.getByText('$10,450.00').waitFor();
});

journey('Cash: an unconfirmed loan survives a restart, and is not duplicated', async user => {
  const {page, dropResponse} = user;
  await signIn(user);
  await page.getByText('$12,450.00').waitFor();
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  const loan = await dropResponse('direct-loan', {isLate: true});
  await press(page, /^Confirm/);
  await loan.untilDropped;
  await page.reload();
  await typePin(page, '2580');
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByRole('alertdialog').waitFor();
  await press(page, 'Close');

  await loan.arrive();
  await waitForConfirmation(page);
  await press(page, 'See my payments');
  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
  await page.reload();
  await typePin(page, '2580');
  await page.getByText('$10,450.00').waitFor();
});

journey('Cash: confirming again after a gateway error does not duplicate the loan', async user => {
  const {page, dropResponse} = user;
  await signIn(user);
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  const loan = await dropResponse('direct-loan', {isLate: true, status: 503});
  await press(page, /^Confirm/);
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await press(page, /^Confirm/);
  await page.getByText('Your loan is on its way!').waitFor();
  await loan.arrive();
  await page.reload();
  await typePin(page, '2580');
  await page.getByText('$10,450.00').waitFor();
});

async function requestRejectedLoan({page, refuse, expectError}: Journey) {
  expectError(/40[03]/);
  await refuse('direct-loan', 403, MUST_PROVE_IDENTITY);
  await press(page, 'Done');
}

journey('Cash: a rejected loan can be requested again after the right code', async user => {
  const {page} = user;
  await signIn(user);
  await fillInCashForm(page);
  const code = page.getByRole('textbox', {name: 'Verification Code'});
  await requestRejectedLoan(user);
  await code.waitFor();
  // The screen for the code has no back button, so use that of the browser.
  await page.goBack();
  await code.waitFor({state: 'detached'});

  await requestRejectedLoan(user);
  await code.fill('000000');
  await press(page, 'Ready');
  await page.getByText('Wrong code. Check it and try again.').waitFor();
  await code.fill('123456');
  await press(page, 'Ready');
  await code.waitFor({state: 'detached'});
  await press(page, 'Done');
  await press(page, /^Confirm/);
  await page.getByText('Your loan is on its way!').waitFor();
});

journey(
  'Cash: after a rejected loan, some users have to wait before they can retry',
  async user => {
    const {page} = user;
    await signIn(user);
    await fillInCashForm(page);
    await requestRejectedLoan(user);
    await page.getByText('We detected irregularities in your account').waitFor();
    await press(page, 'Got it');
    await page.getByRole('dialog').waitFor({state: 'detached'});
  },
  {phone: '5512349977'},
);

journey('Late fees: the protection against late fees can be turned on and off', async user => {
  const {page} = user;
  await signIn(user);
  await press(page, /^Notifications/);
  await press(page, 'Avoid late fees');
  const protection = (isOn: boolean) => page.getByRole('switch', {checked: isOn});
  await protection(false).click();
  await page.getByRole('radio', {name: /4444/}).click();
  await press(page, 'Use this card');
  await protection(true).click();
  await press(page, 'Keep it');
  await page.getByText('Mastercard *4444').waitFor();
  await protection(true).click();
  await press(page, 'Turn it off');
  await protection(false).waitFor();
});
