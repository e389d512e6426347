import assert from 'node:assert/strict';
import {journey, signIn, typePin} from './support';

journey('A first start shows the two ways in', async ({page}) => {
  await page.getByRole('button', {name: 'CREATE ACCOUNT'}).waitFor();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey('The tabs of last time are there before the back end answers', async person => {
  const {page} = person;
  const card = page.getByRole('tab', {name: 'Card'});
  await signIn(person);
  await card.waitFor();
  await page.route('**/v2/bootstrap?*', () => {});
  await page.reload();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
  assert.equal(await card.count(), 1);
});
