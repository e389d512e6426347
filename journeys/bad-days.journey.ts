import {enterPhoneAndCode, fillInCashForm, journey, press, signIn, typePin} from './support';

journey('Signing in without a network shows an error, and works once online', async user => {
  const {page, phone, expectError} = user;
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  await page.context().setOffline(true);
  await press(page, 'Continue');
  await page.getByText('We’re having trouble connecting').waitFor();
  await page.context().setOffline(false);
  await press(page, 'Continue');

  await page.getByText('Request another code in').waitFor();
  await page.context().setOffline(true);
  await press(page, "Didn't receive a code?");
  await press(page, 'Send via SMS');
  await page.getByText('We’re having trouble connecting').waitFor();
  await page.context().setOffline(false);
  await press(page, "Didn't receive a code?");
  await press(page, 'Send via SMS');
  await page.getByText(/\d via SMS/).waitFor();
});

journey('Going back clears a half-typed PIN', async user => {
  const {page} = user;
  await enterPhoneAndCode(user);
  await typePin(page, '25');
  await press(page, 'Back');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey("An offline logout shows an error, and clears the user's data", async user => {
  const {page, dropResponse, expectError} = user;
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await signIn(user);
  await fillInCashForm(page);
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Confirm'}).waitFor();
  await dropResponse('direct-loan', {isLate: true});
  await press(page, /^Confirm/);
  await page.goBack();
  await page.getByRole('tab', {name: 'Account'}).click();
  await press(page, 'Settings');
  await press(page, 'Log out');
  // The alert about the loan stays hidden while the logout dialog is open.
  await page.getByText("We don't know yet whether it was made").waitFor({state: 'attached'});

  await page.context().setOffline(true);
  await press(page, 'Yes');
  await page.getByText('trouble connecting').waitFor();
  await press(page, 'OK');
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
  await page.waitForTimeout(1000);
  if (await page.getByText('$2,000.00').count()) {
    throw new Error('The next user can see the loan');
  }
});
