import {enterPhoneAndCode, journey, press, signIn, typePin} from './support';

journey('A phone without network says so, and goes on from there later', async person => {
  const {page, phone, expectError} = person;
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  await page.context().setOffline(true);
  await press(page, 'Continue');
  await page.getByText('We’re having trouble connecting').waitFor();
  await page.context().setOffline(false);
  await press(page, 'Continue');

  // If another code can't be sent, it can be requested again at once.
  await page.getByText('Request another code in').waitFor();
  await page.context().setOffline(true);
  await press(page, "Didn't receive a code?");
  await press(page, 'Send via SMS');
  await page.getByText('We’re having trouble connecting').waitFor();
  await page.context().setOffline(false);
  await press(page, 'Resend code');
  await page.getByText('Request another code in').waitFor();
});

journey('Who goes back in the middle of the PIN types all of it again', async person => {
  const {page} = person;
  await enterPhoneAndCode(person);
  await typePin(page, '25');
  await press(page, 'Back');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey('A logout without a network leaves nothing behind, and is told later', async person => {
  const {page, dropResponse, expectError} = person;
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn(person);
  await press(page, 'Withdraw');
  await page.getByRole('radio', {name: '$2,000.00'}).click();
  await page.getByRole('radio', {name: /^4 installments/}).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  await dropResponse('direct-loan', {isLate: true});
  await press(page, /^Confirm/);
  await page.goBack();
  await page.getByRole('tab', {name: 'Account'}).click();
  await press(page, 'Settings');
  await press(page, 'Log out');
  // The news of the loan waits behind the question.
  await page.getByText("We don't know yet whether it was made").waitFor({state: 'attached'});

  await page.context().setOffline(true);
  await page.getByRole('alertdialog').getByRole('button', {name: 'Log out'}).click();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
  await page.waitForTimeout(1000);
  if (await page.getByText('$2,000.00').count()) {
    throw new Error('The next person reads of the loan');
  }
  const told = page.waitForResponse(response => response.url().endsWith('/logout'));
  await page.context().setOffline(false);
  if (!(await told).ok()) {
    throw new Error('The session goes on');
  }
});

journey('A tab that was left open ends no session but its own', async person => {
  const {page, expectError} = person;
  expectError(/401/);
  await signIn(person);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await press(other, 'Forgot PIN');
  await press(other, 'Log out');
  await signIn({...person, page: other});

  // The old tab only finds out now that its session is over.
  await page.getByRole('switch').click();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
  await other.reload();
  await other.getByText('Enter your PIN to unlock Tavu').waitFor();
});
