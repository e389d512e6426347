import {enterPhoneAndCode, journey, press, signIn, typePin} from './support';

journey('A person signs in; a wrong PIN shows why and can be typed again', async person => {
  const {page, expectError} = person;
  expectError(/400/);
  await enterPhoneAndCode(person);
  await typePin(page, '1111');
  await page.getByText('Ese no es tu NIP. Inténtalo de nuevo.').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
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
