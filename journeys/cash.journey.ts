import type {Page} from 'playwright-core';
import {type Journey, journey, press, signIn, typePin, waitForConfirmation} from './support';

const CLABE = '646180155123400101';
const MUST_PROVE_IDENTITY = {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'};

/** From the home screen to a loan that only has to be requested. */
async function fillIn(page: Page) {
  await press(page, 'Withdraw');
  await page.getByRole('radio', {name: '$2,000.00'}).click();
  await page.getByRole('radio', {name: /^4 installments/}).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill(CLABE);
}

journey('Cash: a loan is sent to an account, and stands under payments', async person => {
  const {page} = person;
  await signIn(person);
  await page.getByText('$12,450.00').waitFor();
  await fillIn(page);
  await press(page, 'Done');
  await page.getByText('Total', {exact: true}).waitFor();

  // With another account, the loan for the first one can no longer be signed.
  const clabe = page.getByRole('textbox', {name: 'CLABE'});
  await clabe.fill('123');
  await page.getByRole('button', {name: 'Confirm'}).waitFor({state: 'detached'});
  await clabe.fill(CLABE);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).dblclick();
  await page.getByText('Your loan is on its way!').waitFor();
  await page.getByText(CLABE).waitFor();
  await page.goBack();

  await page.getByText('$10,450.00').waitFor();
  await page.getByRole('tab', {name: 'Payments'}).click();
  await page.getByText('Cash loan', {exact: true}).waitFor();
});

journey('Cash: a plan that is paid by card waits for one', async person => {
  const {page} = person;
  await signIn(person);
  await fillIn(page);
  await page.getByRole('radio', {name: /charged to your card/}).click();
  await press(page, 'Done');
  await press(page, 'Add or select a card');
  await page.getByRole('radio', {name: /4242/}).click();
  await press(page, 'Select payment method');
  await press(page, /^Confirm/);
  await page.getByText('Your loan is on its way!').waitFor();
});

journey('Cash: a loan whose answer was lost is shown, and made once', async person => {
  const {page, dropResponse} = person;
  await signIn(person);
  await page.getByText('$12,450.00').waitFor();
  await fillIn(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  await dropResponse('direct-loan');
  await press(page, /^Confirm/);
  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
  await page.goBack();
  await page.getByText('$10,450.00').waitFor();
});

journey(
  'Cash: a loan that is made late, after a restart, is told and not made twice',
  async person => {
    const {page, dropResponse} = person;
    await signIn(person);
    await page.getByText('$12,450.00').waitFor();
    await fillIn(page);
    await press(page, 'Done');
    await page.getByRole('button', {name: 'Confirm'}).waitFor();
    const loan = await dropResponse('direct-loan', {isLate: true});
    await press(page, /^Confirm/);
    await loan.happened;
    await page.reload();
    await typePin(page, '2580');
    await page.getByText("We don't know yet whether it was made").waitFor();
    await press(page, 'Close');
    await fillIn(page);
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
  },
);

journey('Cash: a loan in doubt is not forgotten with a logout, and is made once', async person => {
  const {page, dropResponse} = person;
  await signIn(person);
  await fillIn(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  const loan = await dropResponse('direct-loan', {isLate: true});
  await press(page, /^Confirm/);
  await loan.happened;
  await page.reload();
  await press(page, 'Forgot PIN');
  await press(page, 'Log out');
  await signIn(person);
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await fillIn(page);
  await press(page, 'Done');
  await page.getByRole('alertdialog').waitFor();
  await press(page, 'Close');

  await loan.arrive();
  await waitForConfirmation(page);
  await page.getByText('Cash loan, $2,000.00').waitFor();
  await page.reload();
  await typePin(page, '2580');
  await page.getByText('$10,450.00').waitFor();
});

journey('Cash: a gateway that answers for the back end brings no second loan', async person => {
  const {page, dropResponse} = person;
  await signIn(person);
  await fillIn(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  const loan = await dropResponse('direct-loan', {isLate: true, status: 503});
  await press(page, /^Confirm/);
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await page.goBack();
  await fillIn(page);
  await press(page, 'Done');
  await press(page, 'Confirm again');
  await loan.arrive();
  await waitForConfirmation(page);
  await page.reload();
  await typePin(page, '2580');
  await page.getByText('$10,450.00').waitFor();
});

async function beRefused({page, refuse, expectError}: Journey) {
  expectError(/40[03]/);
  await refuse('direct-loan', 403, MUST_PROVE_IDENTITY);
  await press(page, 'Done');
}

journey('Cash: a refused loan can be had after the right code', async person => {
  const {page} = person;
  await signIn(person);
  await fillIn(page);
  const code = page.getByRole('textbox', {name: 'Verification Code'});
  await beRefused(person);
  await code.waitFor();
  // The screen draws no way back, but the browser has one.
  await page.goBack();
  await code.waitFor({state: 'detached'});

  await beRefused(person);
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
  'Cash: after a refused loan some have to wait',
  async person => {
    const {page} = person;
    await signIn(person);
    await fillIn(page);
    await beRefused(person);
    await page.getByText('We detected irregularities in your account').waitFor();
    await press(page, 'Got it');
    await page.getByRole('dialog').waitFor({state: 'detached'});
  },
  {phone: '5512349977'},
);

journey('Late fees: the protection goes on with a card, and off again', async person => {
  const {page} = person;
  await signIn(person);
  await press(page, /^Notifications/);
  await press(page, 'Avoid late fees');
  const protection = (isOn: boolean) => page.getByRole('switch', {checked: isOn});
  await protection(false).click();
  await page.getByRole('radio', {name: /4444/}).click();
  await press(page, 'Use this card');
  await protection(true).click();
  await press(page, 'Keep it');
  await page.getByText('MasterCard *4444').waitFor();
  await protection(true).click();
  await press(page, 'Turn it off');
  await protection(false).waitFor();
});
