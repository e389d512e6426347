import {enterPhoneAndCode, type Journey, journey, press, typePin} from './support';

async function enterCredentials(user: Journey) {
  await enterPhoneAndCode(user);
  await typePin(user.page, '2580');
}

journey(
  'Credit that requires the location is approved once the user shares it',
  async user => {
    const {page} = user;
    const share = page.getByRole('button', {name: 'Share location'});
    await enterCredentials(user);
    await share.click();
    await page.getByText('Location services not enabled').waitFor();
    await press(page, 'Share location');
    // A browser can't open the phone's settings, so an alert says where they are. Going back only closes the
    // alert.
    await page.getByRole('alertdialog').waitFor();
    await page.goBack();
    await page.getByRole('alertdialog').waitFor({state: 'detached'});

    // After a restart, home has a "Share location" button, too.
    await page.reload();
    await typePin(page, '2580');
    await page.context().setGeolocation({latitude: 19.4326, longitude: -99.1332});
    await page.context().grantPermissions(['geolocation']);
    await share.click();
    await page.getByText('$12,450.00').waitFor();
    await share.waitFor({state: 'detached'});
  },
  {phone: '5512349944'},
);

journey(
  'A user on the waitlist can explore the app',
  async user => {
    const {page} = user;
    await enterCredentials(user);
    await page.getByRole('heading', {name: "You're on the waitlist!"}).waitFor();
    await press(page, 'Explore Tavu');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: '5512349966'},
);

journey(
  'A rejected applicant sees an explanation, and can only log out',
  async user => {
    const {page} = user;
    await enterCredentials(user);
    await page.getByRole('heading', {name: 'Sorry, we can’t approve'}).waitFor();
    await page.getByRole('link', {name: 'Privacy Policy'}).waitFor();
    await page.getByRole('tab').first().waitFor({state: 'detached'});
    await page.getByRole('button', {name: 'Log out'}).waitFor();
  },
  {phone: '5512349955'},
);
