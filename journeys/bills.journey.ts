import assert from 'node:assert/strict';
import {addCard, CARD_WITH_QUESTION, findBankPage} from './cards';
import {
  holdRequests,
  journey,
  press,
  signIn,
  tapTwice,
  typePin,
  waitForConfirmation,
} from './support';

journey('Bills: one of all the billers is paid, and stands under payments', async person => {
  const {page} = person;
  const number = page.getByRole('textbox', {name: 'Account number'});
  await signIn(person);
  // Further down the shop has a "See all" too, and its section may come first.
  await page.getByRole('heading', {name: 'Top up your phone'}).waitFor();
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

journey('Bills: a wrong number can be put right where it was typed', async person => {
  const {page} = person;
  const number = page.getByRole('textbox', {name: 'Account number'});
  await signIn(person);
  await press(page, 'Gas');
  await press(page, /^Gas Colibrí/);
  await number.fill('1234567000');
  await press(page, 'Done');
  await page.getByText('For now you owe nothing for this service.').waitFor();
  await press(page, 'Change');
  await number.fill('1234567999');
  person.expectError(/400/);
  await press(page, 'Done');
  await page.getByRole('alert').getByText("We can't find that number.").waitFor();
  await number.press('End');
  await number.press('Backspace');
  await number.press('5');
  await press(page, 'Done');

  // The biller takes a part of the $995.00 too.
  await page.getByRole('textbox', {name: 'Amount'}).fill('200');
  await press(page, 'Done');
  await page.getByRole('radio', {name: '1 payment of $200.00'}).waitFor();
});

journey("Bills: the card's bank says no, and then yes", async person => {
  const {page} = person;
  const answerBank = (answer: string) =>
    findBankPage(page).contentFrame().getByRole('button', {name: answer}).click();
  await signIn(person);
  await press(page, 'Colibrí Móvil');
  await page.getByRole('radio', {name: /\$100.00/}).click();
  await page.getByRole('textbox', {name: 'Phone number'}).fill('+52 55 8765 4321');
  await press(page, 'Done');
  await page.getByRole('radio', {name: 'Pay today'}).click();
  await press(page, 'Change card');
  await addCard(page, CARD_WITH_QUESTION);
  await press(page, 'Select payment method');
  await press(page, /^Confirm/);
  await answerBank('Reject');
  await page.getByRole('alert').getByText('Please try with a different card.').waitFor();
  await press(page, /^Confirm/);
  await answerBank('Approve');
  await page.getByRole('heading', {name: 'Successful transaction'}).waitFor();
  for (const fact of ['Service provider', 'Paid today']) {
    await page.getByText(fact, {exact: true}).waitFor();
  }
  assert.equal(await page.getByText('Installment plan').count(), 0);
  // Going back must not lead to the finished payment.
  await page.goBack();
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'Bills: a refused one can be paid after a code, and after an identity check',
  async person => {
    const {page, refuse} = person;
    const beRefused = async (body: object, act: () => Promise<void>) => {
      person.expectError(/403/);
      await refuse('billpay-loan', 403, body);
      await act();
    };
    await signIn(person);
    await press(page, 'Gas');
    await press(page, /^Gas Colibrí/);
    await page.getByRole('textbox', {name: 'Account number'}).fill('1234567486');
    await press(page, 'Done');
    await press(page, 'Done');
    const mustEnterCode = {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'};
    await beRefused(mustEnterCode, () => page.getByRole('radio').first().click());
    const code = page.getByRole('textbox', {name: 'Verification Code'});
    await code.fill('123456');
    await press(page, 'Ready');
    await code.waitFor({state: 'detached'});

    await beRefused({identityStatus: 'NOT_VERIFIED'}, () => press(page, 'Continue'));
    const check = page.getByText('Verify your identity');
    await check.first().waitFor();
    await page.goBack();
    await check.first().waitFor({state: 'detached'});
    await press(page, 'Continue');
    await press(page, 'Confirm for $486.00');
    await page.getByText('Payment was made to Gas Colibrí').waitFor();
  },
);

journey('Bills: one that was paid after all leaves no form to pay it again', async person => {
  const {page, dropResponse} = person;
  await signIn(person);
  await press(page, 'Manage bills');
  await tapTwice(page, page.getByRole('button', {name: /^Luz Serrana.*Pay$/}));
  const plan = page.getByRole('radio', {name: /1 payment of/});
  await plan.waitFor();
  // It opens where it begins, with who is paid.
  await page.waitForTimeout(1000);
  const provider = await page.getByText('Service provider').boundingBox();
  assert.ok(provider && provider.y > 0);
  await plan.click();

  const payment = await dropResponse('billpay-loan', {isLate: true});
  await press(page, 'Confirm for $486.00');
  await page.getByText("We don't know yet whether it was made").waitFor();
  await press(page, 'Close');
  await payment.arrive();
  await waitForConfirmation(page);
  await page.getByText('Luz Serrana, 100 200 300 486, $486.00').waitFor();
  await press(page, 'Close');
  await page.getByRole('tab', {name: 'Home', selected: true}).waitFor();
  assert.equal(await page.getByRole('button', {name: /^Confirm/}).count(), 0);
});

journey('Bills: who goes on to the next one keeps to it while the first is paid', async person => {
  const {page} = person;
  const number = page.getByRole('textbox', {name: 'Account number'});
  await signIn(person);
  await press(page, 'Gas');
  await press(page, /^Gas Colibrí/);
  await number.fill('1234567486');
  await press(page, 'Done');
  await press(page, 'Done');
  await page.getByRole('radio').first().click();
  await page.getByText('Payment schedule').waitFor();
  const answer = await holdRequests(page, '**/billpay-loan');
  await press(page, /^Confirm/);
  await page.goBack();
  await press(page, /^Gas Tepozán/);
  await number.pressSequentially('5587');
  answer();
  await page
    .getByRole('status')
    .getByText(/Total: \$486.00/)
    .waitFor();
  assert.equal(await number.inputValue(), '5587');
});

journey(
  'Bills: one that is paid late, after a restart, is told and not paid twice',
  async person => {
    const {page, dropResponse} = person;
    const chooseBill = async () => {
      await press(page, 'Manage bills');
      await press(page, /^Luz Serrana.*Pay$/);
      await page.getByRole('radio', {name: /1 payment of/}).click();
    };
    await signIn(person);
    await chooseBill();
    await page.getByRole('button', {name: 'Confirm'}).waitFor();
    const payment = await dropResponse('billpay-loan', {isLate: true});
    await press(page, /^Confirm/);
    await payment.happened;
    await page.reload();
    await typePin(page, '2580');
    const doubt = page
      .getByRole('alertdialog')
      .getByText(/^Luz Serrana, 100 200 300 486, \$486.00/);
    await doubt.waitFor();
    await press(page, 'Close');
    await chooseBill();
    await doubt.waitFor();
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
