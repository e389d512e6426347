import {enterPhone, type Journey, journey, press, signIn, typePin} from './support';

async function openSettings({page}: Journey) {
  await page.getByRole('tab', {name: 'Account'}).click();
  await press(page, 'Settings');
}

journey('Settings: after a change of PIN, the new PIN unlocks the app', async user => {
  const {page, expectError} = user;
  const changePin = async (oldPin: string, newPin: string) => {
    await page.getByRole('textbox', {name: 'Current PIN'}).fill(oldPin);
    await page.getByRole('textbox', {name: 'New PIN'}).fill(newPin);
    await press(page, 'Update');
  };
  expectError(/40[01]/);
  await signIn(user);
  await openSettings(user);
  await press(page, 'Security');
  await press(page, 'Update PIN');
  await changePin('1111', '7913');
  await page.getByText("That isn't your current PIN").waitFor();
  await changePin('2580', '1234');
  await page.getByText('That PIN is too easy to guess').waitFor();
  await changePin('2580', '7913');
  await page.getByText('Your PIN is now updated').waitFor();

  await page.reload();
  await typePin(page, '2580');
  await page.getByText('Incorrect PIN, try again').waitFor();
  await typePin(page, '7913');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'Settings: e-mail and phone number can be changed, and the new number signs in',
  async user => {
    const {page, phone, expectError} = user;
    const newPhone = phone.replace('551234', '558800');
    expectError(/400/);
    await signIn(user);
    await openSettings(user);
    await press(page, 'Personal information');

    const email = page.getByRole('textbox', {name: 'Email'});
    await press(page, /@correo.example/);
    await email.fill('gloria@correo.example');
    await press(page, 'Done');
    await page.getByText('That email has an account already').waitFor();
    await email.fill(`eva${phone}@gmail.com`);
    await press(page, 'Done');
    await press(page, 'OK');
    await page.getByRole('button', {name: `eva${phone}@gmail.com Not verified`}).waitFor();

    const number = page.getByRole('textbox', {name: 'new number'});
    await press(page, /^\+52/);
    await number.fill('+52 5512340001');
    await press(page, 'Continue');
    await page.getByText('That number has an account already').waitFor();
    await number.fill(`+52 ${newPhone}`);
    await press(page, 'Continue');
    await page.getByRole('textbox', {name: 'Code'}).fill('12345');
    await press(page, 'Continue');
    await page.getByText('Your phone number was updated').waitFor();
    await press(page, 'OK');

    await page.goBack();
    await press(page, 'Log out');
    await press(page, 'Yes');
    await signIn({page, phone: newPhone});
  },
);

journey('Settings: after deleting an account, its number can sign up again', async user => {
  const {page, expectError} = user;
  // Deleting the account ends its session, so later requests fail with a 401.
  expectError(/401/);
  await signIn(user);
  await openSettings(user);
  await press(page, 'Security');
  await press(page, 'Delete account');
  await press(page, 'Delete');
  await enterPhone(user);
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByRole('button', {name: 'Sign up'}).waitFor();
});
