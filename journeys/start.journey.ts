import {journey} from './support';

journey('A first start shows the two ways in', async ({page}) => {
  await page.getByRole('button', {name: 'CREATE ACCOUNT'}).waitFor();
  await page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});
