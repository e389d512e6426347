import {journey, press, signIn} from './support';

journey('Inbox: a rating can be declined', async user => {
  const {page} = user;
  await signIn(user);
  await press(page, 'Notifications, some are new');
  await page.getByText('Your next payment is coming up').waitFor();
  await press(page, 'No, thanks');
  await page.getByText('Do you like Tavu?').waitFor({state: 'detached'});
});
