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
