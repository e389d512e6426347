import assert from 'node:assert/strict';
import {journey, signIn, typePin} from './support';

journey('The first start offers to sign up or to sign in', async ({page}) => {
  await page.getByRole('button', {name: 'CREATE ACCOUNT'}).waitFor();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey('After a restart, the tabs are shown before the bootstrap response arrives', async user => {
  const {page} = user;
  const card = page.getByRole('tab', {name: 'Card'});
  await signIn(user);
  await card.waitFor();
  await page.route('**/v2/bootstrap?*', () => {});
  await page.reload();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
  assert.equal(await card.count(), 1);
});
