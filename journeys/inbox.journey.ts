import {journey, press, signIn} from './support';

journey('Inbox: the question for a rating is turned down, and the bell is quiet', async person => {
  const {page} = person;
  await signIn(person);
  await press(page, 'Notifications, some are new');
  await page.getByText('Your next payment is coming up').waitFor();
  await press(page, 'No, thanks');
  await page.getByText('Do you like Tavu?').waitFor({state: 'detached'});
  await press(page, 'Back');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
  await page.getByRole('button', {name: 'Notifications', exact: true}).waitFor();
});
