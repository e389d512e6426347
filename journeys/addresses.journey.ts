import {journey, press, signIn} from './support';

journey('An address can be found, added, edited and deleted', async user => {
  const {page} = user;
  // Make the "See all" buttons on home open the screen with the addresses.
  await page.route('**/home/section/*', async route => {
    const response = await route.fetch();
    const section = {...(await response.json()), secondarySectionScreenName: 'EditAddresses'};
    await route.fulfill({response, json: section});
  });
  await signIn(user);
  await press(page, 'See all');

  const field = (name: RegExp) => page.getByRole('textbox', {name});
  const added = page.getByText('Calle Agaves 12');
  await press(page, 'Add address');
  await field(/^Street, number/).fill('agavez');
  await page.getByText('We can’t find that address').waitFor();
  await field(/^Street, number/).fill('agaves');
  await press(page, /^Calle Agaves/);
  await field(/^Exterior number/).fill('12');
  await press(page, 'Continue');
  await page.getByText('Fill in this field').waitFor();
  await field(/^References/).fill('Puerta verde');
  await press(page, 'Continue');
  await added.waitFor();

  await press(page, /^Edit/);
  await field(/^Who receives it/).fill('Abuela Lupe');
  await press(page, 'Continue');
  await page.getByText('Abuela Lupe').waitFor();
  await press(page, /^Delete the address of Abuela Lupe/);
  await press(page, 'Accept');
  await added.waitFor({state: 'detached'});
});
