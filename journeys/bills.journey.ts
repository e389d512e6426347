import assert from 'node:assert/strict';
import {addCard, CARD_WITH_CONFIRMATION, findBankPage} from './cards';
import {holdRequests, journey, press, signIn, typePin, waitForConfirmation} from './support';

journey('Bills: a bill is paid in instalments, and appears under payments', async user => {
  const {page} = user;
  const number = page.getByRole('textbox', {name: 'Account number'});
  await signIn(user);
  // Home has several "See all" buttons. The first one belongs to the top-ups, and appears with them.
  await page.getByRole('button', {name: 'Colibrí Móvil', exact: true}).waitFor();
  await press(page, 'See all');
  await press(page, /^Energía Quetzal/);
  await number.fill('123456789420');
  await press(page, 'Done');
  await page.getByText('$420.00').waitFor();
  await press(page, 'Done');
  await page
    .getByRole('radio', {name: /every two weeks/})
    .first()
    .click();
  await page.getByText('Payment schedule').waitFor();
  await page.getByRole('button', {name: 'Confirm'}).dblclick();
  await page.getByText('Payment was made to Energía Quetzal').waitFor();
  await page.getByText('123 456 789 420').waitFor();
  await press(page, 'Done');
  await page.getByRole('tab', {name: 'Payments'}).click();
  await page.getByRole('button', {name: /Energía Quetzal/}).waitFor();
});

journey('Bills: a wrong account number can be corrected in its field', async user => {
  const {page} = user;
  const number = page.getByRole('textbox', {name: 'Account number'});
  await signIn(user);
  await press(page, 'Gas');
  await press(page, /^Gas Colibrí/);
  await number.fill('1234567000');
  await press(page, 'Done');
  await page.getByText('$0.00').waitFor();
  await press(page, 'Change');
  await number.fill('1234567999');
  user.expectError(/400/);
  await press(page, 'Done');
  await page.getByRole('alert').getByText("We can't find that number.").waitFor();
  await number.press('End');
  await number.press('Backspace');
  await number.press('5');
  await press(page, 'Done');

  // The bill is $995.00, but this biller also accepts smaller payments.
  await page.getByRole('textbox', {name: 'Amount'}).fill('200');
  await press(page, 'Done');
  await page.getByRole('radio', {name: '1 payment of $200.00'}).waitFor();
});

journey("Bills: a payment that the card's bank has rejected can be retried", async user => {
  const {page} = user;
  const pressBankButton = (buttonName: string) =>
    findBankPage(page).contentFrame().getByRole('button', {name: buttonName}).click();
  await signIn(user);
  await press(page, 'Colibrí Móvil');
  await page.getByRole('radio', {name: /\$100.00/}).click();
  await page.getByRole('textbox', {name: 'Phone number'}).fill('+52 55 8765 4321');
  await press(page, 'Done');
  await page.getByRole('radio', {name: 'Pay today'}).click();
  await press(page, 'Change card');
  await addCard(page, CARD_WITH_CONFIRMATION);
  await press(page, 'Select payment method');
  await press(page, /^Confirm/);
  await pressBankButton('Reject');
  await page.getByRole('alert').getByText('Please try with a different card.').waitFor();
  await press(page, /^Confirm/);
  await pressBankButton('Approve');
  await page.getByRole('heading', {name: 'Successful transaction'}).waitFor();
  // Going back must not lead to the finished payment.
  await page.goBack();
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'Bills: a rejected loan leads to a code or an identity check, and can then be confirmed',
  async user => {
    const {page, refuse} = user;
    const rejectDuring = async (body: object, act: () => Promise<void>) => {
      user.expectError(/403/);
      await refuse('billpay-loan', 403, body);
      await act();
    };
    await signIn(user);
    await press(page, 'Gas');
    await press(page, /^Gas Colibrí/);
    await page.getByRole('textbox', {name: 'Account number'}).fill('1234567486');
    await press(page, 'Done');
    await press(page, 'Done');
    const mustEnterCode = {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'};
    const choosePlan = () => page.getByRole('radio').first().click();
    await rejectDuring(mustEnterCode, choosePlan);
    const code = page.getByRole('textbox', {name: 'Verification Code'});
    await code.fill('123456');
    await press(page, 'Ready');
    await code.waitFor({state: 'detached'});

    await rejectDuring({identityStatus: 'NOT_VERIFIED'}, choosePlan);
    const check = page.getByText('Verify your identity');
    await check.first().waitFor();
    await page.goBack();
    await check.first().waitFor({state: 'detached'});
    await choosePlan();
    await press(page, 'Confirm');
    await page.getByText('Payment was made to Gas Colibrí').waitFor();
    await page.getByText('1 installment', {exact: true}).waitFor();
  },
);

journey('Bills: a form closes when its unconfirmed payment has succeeded', async user => {
  const {page, dropResponse} = user;
  await signIn(user);
  await press(page, 'Manage bills');
  await press(page, /^Luz Serrana.*Pay$/);
  const plan = page.getByRole('radio', {name: /1 payment of/});
  await plan.waitFor();
  // The screen must open at its top, where the biller's name is.
  await page.waitForTimeout(1000);
  const provider = await page.getByText('Service provider').boundingBox();
  assert.ok(provider && provider.y > 0);
  await plan.click();

  const payment = await dropResponse('billpay-loan', {isLate: true});
  await press(page, 'Confirm');
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await payment.arrive();
  await waitForConfirmation(page);
  await page.getByText('Luz Serrana, 100 200 300 486, $486.00').waitFor();
  await press(page, 'Close');
  await page.getByRole('tab', {name: 'Home', selected: true}).waitFor();
  assert.equal(await page.getByRole('button', {name: /^Confirm/}).count(), 0);
});

journey(
  'Bills: a payment that finishes in the background does not disturb the next form',
  async user => {
    const {page} = user;
    const number = page.getByRole('textbox', {name: 'Account number'});
    await signIn(user);
    await press(page, 'Gas');
    await press(page, /^Gas Colibrí/);
    await number.fill('1234567486');
    await press(page, 'Done');
    await press(page, 'Done');
    await page.getByRole('radio').first().click();
    await page.getByText('Payment schedule').waitFor();
    const release = await holdRequests(page, '**/billpay-loan');
    await press(page, /^Confirm/);
    await page.goBack();
    await press(page, /^Gas Tepozán/);
    await number.pressSequentially('5587');
    release();
    await page.getByRole('status').getByText('Gas Colibrí, 1234567486, $486.00').waitFor();
    assert.equal(await number.inputValue(), '5587');
  },
);

journey(
  'Bills: an unconfirmed payment survives a restart, and the bill is not paid twice',
  async user => {
    const {page, dropResponse} = user;
    const chooseBill = async () => {
      await press(page, 'Manage bills');
      await press(page, /^Luz Serrana.*Pay$/);
      await page.getByRole('radio', {name: /1 payment of/}).click();
    };
    await signIn(user);
    await chooseBill();
    await page.getByRole('button', {name: 'Confirm'}).waitFor();
    const payment = await dropResponse('billpay-loan', {isLate: true});
    await press(page, /^Confirm/);
    await payment.untilDropped;
    await page.reload();
    await typePin(page, '2580');
    const unconfirmedAlert = page
      .getByRole('alertdialog')
      .getByText(/^Luz Serrana, 100 200 300 486, \$486.00/);
    await unconfirmedAlert.waitFor();
    await press(page, 'Close');
    await chooseBill();
    await unconfirmedAlert.waitFor();
    await press(page, 'Close');

    await payment.arrive();
    await waitForConfirmation(page);
    await press(page, 'See my payments');
    await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
    await page.reload();
    await typePin(page, '2580');
    await page.getByText('$11,964.00').waitFor();
  },
);
