import {getUnusedPhone} from './phones';
import {journey, press, signIn} from './support';

const SEARCH_FIELD = {name: 'Name or phone number'};

journey('Referrals: a friend can be found, invited and reminded', async user => {
  const {page} = user;
  await signIn(user);
  await press(page, 'Invite friends');
  await page.getByRole('textbox', SEARCH_FIELD).fill('mama');
  await page.getByText('Bruno Huerta').waitFor({state: 'detached'});
  await press(page, 'Invite');
  await page.getByText('Done! Mamá is now in your invitations.').waitFor();
  await page.getByRole('button', {name: 'WhatsApp'}).waitFor();

  await press(page, 'Cancel');
  await press(page, 'See all');
  await page.getByRole('heading', {name: 'Your invitations'}).first().waitFor();
  await press(page, 'Remind');
  await page.getByText('Done! We sent your reminder to Mamá.').waitFor();
  await page.getByRole('button', {name: 'Reminded'}).waitFor();
});

journey(
  'Referrals: one friend is found among 5,000 contacts',
  async user => {
    const {page} = user;
    await signIn(user);
    await press(page, 'Invite friends');
    await page.getByText('Alejandra Aguilar').first().waitFor();
    await page.getByRole('textbox', SEARCH_FIELD).fill('zoe nanez');
    await page.getByText('Zoé Ñáñez').first().waitFor();
    await page.getByText('Alejandra Aguilar').first().waitFor({state: 'detached'});
    await page.getByRole('textbox', SEARCH_FIELD).fill('nobody');
    await page.getByText("We couldn't find nobody").waitFor();
  },
  {phone: getUnusedPhone('13')},
);

journey(
  'Referrals, first version: a rejected invitation can be sent again',
  async user => {
    const {page} = user;
    await signIn(user);
    await press(page, 'Invite friends');
    await page.getByRole('textbox', SEARCH_FIELD).fill('33 1111');
    await page.getByText('Bruno Huerta').waitFor({state: 'detached'});
    await user.refuse('referrals', 400, {message: 'Your friend has to wait.'});
    user.expectError(/status of 400/);
    await press(page, 'Invite');
    await page.getByText('Your friend has to wait.').waitFor();
    await page.getByText('Your friend has to wait.').waitFor({state: 'detached'});
    await press(page, 'Invite');
    await page.getByText('Done! Mamá is now in your invitations.').waitFor();
  },
  {phone: getUnusedPhone('12')},
);
