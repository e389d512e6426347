import {enterPhoneAndCode, type Journey, journey, press, signIn, typePin} from './support';

/** From the first screen to where a confirmed phone number leads who has asked for an account. */
async function enterNewAccount({page, phone}: Journey) {
  await press(page, 'CREATE ACCOUNT');
  await page.getByRole('textbox', {name: 'Email'}).fill('ana@correo.example');
  await page.getByRole('textbox', {name: 'Phone number'}).fill(phone);
  await press(page, 'CONTINUE');
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await page.keyboard.press('Enter');
}

journey('A person signs in; a wrong PIN shows why and can be typed again', async person => {
  const {page, expectError} = person;
  expectError(/400/);
  await enterPhoneAndCode(person);
  await typePin(page, '1111');
  await page.getByText('Wrong PIN. Try again.').waitFor();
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

journey('Who has no account hears that none can be opened yet', async person => {
  const {page} = person;
  await enterNewAccount({...person, phone: person.phone.replace(/^551234/, '559876')});
  await page.getByText("You can't create an account here yet").waitFor();
  await press(page, 'OK');
  await press(page, 'SIGN IN');
});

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
