import {getUnusedPhone} from './phones';
import {journey, press, signIn} from './support';

journey(
  'Settings: the legal texts open, and an employee can check for updates',
  async user => {
    const {page} = user;
    const website = page.frameLocator('iframe[src*="/mobile/"]');
    await signIn(user);
    await page.getByRole('tab', {name: 'Account'}).click();
    await press(page, 'Settings');

    await press(page, 'Legal');
    await press(page, 'Terms and conditions');
    await website.getByRole('heading', {name: 'Terms and conditions'}).waitFor();
    await website.getByRole('link', {name: 'Privacy'}).click();
    await website.getByRole('heading', {name: 'Privacy policy'}).waitFor();
    await press(page, 'Back');
    await press(page, 'Software licenses');
    await page.getByText('bcryptjs', {exact: true}).waitFor();
    await press(page, 'Back');
    await press(page, 'Back');

    await press(page, 'FAQ');
    await website.getByRole('heading', {name: 'When do I pay?'}).waitFor();
    await press(page, 'Back');

    await press(page, 'Employee settings');
    await page.getByText('co.tavu.tavu').waitFor();
    await press(page, 'Update');
    await page.getByText('No new update').waitFor();
    await press(page, 'OK');
  },
  {phone: getUnusedPhone('15')},
);
