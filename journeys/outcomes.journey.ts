import {enterPhoneAndCode, type Journey, journey, press, typePin} from './support';

async function enter(person: Journey) {
  await enterPhoneAndCode(person);
  await typePin(person.page, '2580');
}

journey(
  'A credit that lacks the location is approved once it is shared',
  async person => {
    const {page} = person;
    const share = page.getByRole('button', {name: 'Share location'});
    await enter(person);
    await share.click();
    await page.getByText('Location services not enabled').waitFor();
    await press(page, 'Open settings');
    // In a browser, an alert says where the settings are. Going back only closes the alert.
    await page.getByRole('alertdialog').waitFor();
    await page.goBack();
    await page.getByRole('alertdialog').waitFor({state: 'detached'});

    // At the next start of the app, home asks for the location too.
    await page.reload();
    await typePin(page, '2580');
    await share.click();
    await page.getByRole('button', {name: 'Open settings'}).waitFor();
    await page.context().setGeolocation({latitude: 19.4326, longitude: -99.1332});
    await page.context().grantPermissions(['geolocation']);
    await page.getByText('$12,450.00').waitFor();
    await share.waitFor({state: 'detached'});
  },
  {phone: '5512349944'},
);

journey(
  'Who is on the waitlist hears it, and may look around',
  async person => {
    const {page} = person;
    await enter(person);
    await page.getByRole('heading', {name: "You're on the waitlist!"}).waitFor();
    await press(page, 'Explore Tavu');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: '5512349966'},
);

journey(
  'A rejected applicant hears why, and gets no further',
  async person => {
    const {page} = person;
    await enter(person);
    await page.getByRole('heading', {name: 'Sorry, we can’t approve'}).waitFor();
    await page.getByRole('link', {name: 'Privacy Policy'}).waitFor();
    await page.getByRole('tab').first().waitFor({state: 'detached'});
    await page.getByRole('button', {name: 'Log out'}).waitFor();
  },
  {phone: '5512349955'},
);
