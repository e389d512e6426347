import {
  enterPhone,
  enterPhoneAndCode,
  type Journey,
  journey,
  press,
  signIn,
  typePin,
} from './support';

/** Asks for a new account, and confirms the phone number. */
async function enterNewAccount({page, phone}: Journey) {
  await press(page, 'CREATE ACCOUNT');
  await page.getByRole('textbox', {name: 'Email'}).fill('ana@gmial.com');
  await page.getByRole('textbox', {name: 'Phone number'}).fill(phone);
  await press(page, 'Did you mean ana@gmail.com?');
  await press(page, 'CONTINUE');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await page.keyboard.press('Enter');
}

journey('A person signs in; what was wrong shows why, and can be typed again', async person => {
  const {page, expectError} = person;
  const code = page.getByRole('textbox', {name: 'Code'});
  const refusal = page.getByText('Wrong code. Check it');
  expectError(/40[01]/);
  await enterPhone(person);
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

journey('Who takes too long to sign in begins again, with the number still there', async person => {
  const {page, refuse, expectError} = person;
  expectError(/401/);
  await enterPhoneAndCode(person);
  await refuse('login/pin', 401, {message: 'Tu sesión terminó. Vuelve a entrar.'});
  await typePin(page, '2580');
  await press(page, 'Start again');
  await press(page, 'Continue');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'Who wants to sign up with a known number signs in, with the PIN typed once',
  async person => {
    const {page} = person;
    await enterNewAccount(person);
    await press(page, 'Log in');
    await page.getByText('Enter your personal unlock PIN').waitFor();
    await typePin(page, '2580');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
);

journey(
  'Who wants to sign in with a new number can sign up with it',
  async ({page, phone}) => {
    await press(page, 'SIGN IN');
    await page.getByRole('textbox', {name: 'phone number'}).fill(phone);
    await press(page, 'Continue');
    await page.getByRole('textbox', {name: 'Code'}).fill('12345');
    await press(page, 'CONTINUE');
    await press(page, 'Sign up');
    // Who goes back is still told the same.
    await page.getByRole('textbox', {name: 'Email'}).waitFor();
    await page.goBack();
    await press(page, 'Sign up');
    await page.getByRole('textbox', {name: 'Email'}).fill('ana@correo.example');
    await press(page, 'CONTINUE');
    // The number was confirmed a moment ago.
    await page.getByText('Tell us about yourself').waitFor();
  },
  {phone: '5598760000'},
);

journey('The PIN alone unlocks the app at its next start', async person => {
  const {page} = person;
  await signIn(person);
  await page.reload();
  await page.getByText('Enter your PIN to unlock Tavu').waitFor();
  await typePin(page, '2581');
  await page.getByText('Incorrect PIN, try again').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey('After a logout the next person finds nothing of the last', async person => {
  const {page} = person;
  await signIn(person);
  await page.getByText('$12,450.00').waitFor();
  await page.reload();
  await press(page, 'Forgot PIN');
  await page.getByRole('button', {name: 'Log out'}).click();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
  const held = await page.evaluate(() => JSON.stringify({...localStorage}));
  if (/auth\./.test(held)) {
    throw new Error(`Left behind: ${held}`);
  }
  await page.reload();
  // The next person has another amount, and it is the only one on screen from the first moment.
  await signIn({...person, phone: person.phone.replace(/..$/, '88')});
  await page.getByText('$3,200.00').first().waitFor();
});

journey(
  'A Spanish phone reads Spanish',
  async ({page}) => {
    await press(page, 'INICIAR SESIÓN');
    await page.getByText('¡Qué gusto verte de nuevo!').waitFor();
  },
  {locale: 'es-MX'},
);
