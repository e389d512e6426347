import {enterPhone, type Journey, journey, press, signIn, typePin} from './support';

/** Starts a sign-up, and confirms the phone number. */
async function enterNewAccount({page, phone}: Journey) {
  await press(page, 'CREATE ACCOUNT');
  await page.getByRole('textbox', {name: 'Email'}).fill('ana@gmail.com');
  await page.getByRole('textbox', {name: 'Phone number'}).fill(phone);
  await press(page, 'CONTINUE');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await page.keyboard.press('Enter');
}

journey('Sign-in: a wrong code or PIN shows an error, and can be corrected', async user => {
  const {page, expectError} = user;
  const code = page.getByRole('textbox', {name: 'Code'});
  const refusal = page.getByText('Wrong code. Check it');
  expectError(/40[01]/);
  await enterPhone(user);
  await code.fill('54321');
  await press(page, 'CONTINUE');
  await refusal.waitFor();
  await code.fill('1234');
  await refusal.waitFor({state: 'detached'});
  await code.fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '1111');
  await page.getByText('Wrong PIN. Try again.').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey('Sign-up with the number of an existing account leads to the sign-in', async user => {
  const {page} = user;
  await enterNewAccount(user);
  await press(page, 'Log in');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '2580');
  await page.getByText('Enter your PIN to unlock Tavu').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'Sign-in with a number without an account leads to the sign-up',
  async ({page, phone}) => {
    await press(page, 'SIGN IN');
    await page.getByRole('textbox', {name: 'phone number'}).fill(phone);
    await press(page, 'Continue');
    await page.getByRole('textbox', {name: 'Code'}).fill('12345');
    await press(page, 'CONTINUE');
    await press(page, 'Sign up');
    // Going back from the sign-up leads to the message with the "Sign up" button.
    await page.getByRole('textbox', {name: 'Email'}).waitFor();
    await page.goBack();
    await press(page, 'Sign up');
    await page.getByRole('textbox', {name: 'Email'}).fill('ana@correo.example');
    await press(page, 'CONTINUE');
    // The app doesn't ask for another code, because the phone number is already confirmed.
    await page.getByText('Tell us about yourself').waitFor();
  },
  {phone: '5598760000'},
);

journey('After a restart, the PIN unlocks the app', async user => {
  const {page} = user;
  await signIn(user);
  await page.reload();
  await page.getByText('Enter your PIN to unlock Tavu').waitFor();
  await typePin(page, '2581');
  await page.getByText('Incorrect PIN, try again').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey('After a logout, the next user sees no data of the previous one', async user => {
  const {page} = user;
  await signIn(user);
  await page.getByText('$12,450.00').waitFor();
  await page.reload();
  await press(page, 'Forgot PIN');
  await page.getByRole('button', {name: 'Log out'}).click();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
  const stored = await page.evaluate(() => JSON.stringify({...localStorage}));
  if (/auth\./.test(stored)) {
    throw new Error(`Not deleted: ${stored}`);
  }
  await page.reload();
  // This user has a credit of $3,200.00, unlike the previous user.
  await signIn({...user, phone: user.phone.replace(/..$/, '88')});
  await page.getByText('$3,200.00').first().waitFor();
});

journey(
  'A phone set to Spanish shows the app in Spanish',
  async ({page}) => {
    await press(page, 'INICIAR SESIÓN');
    await page.getByText('¡Qué gusto verte de nuevo!').waitFor();
  },
  {locale: 'es-MX'},
);
