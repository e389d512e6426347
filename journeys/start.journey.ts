import {journey, signIn, typePin} from './support';

journey('The first start offers to sign up or to sign in', async ({page}) => {
  await page.getByRole('button', {name: 'CREATE ACCOUNT'}).waitFor();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey('After a restart, the home screen does not wait for the bootstrap response', async user => {
  const {page} = user;
  await signIn(user);
  // The bootstrap payload adds this tab. It also contains the hash that the PIN is checked against.
  await page.getByRole('tab', {name: 'Card'}).waitFor();
  await page.route('**/v2/bootstrap?*', () => {});
  await page.reload();
  await typePin(page, '2580');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
});
