import {uuidOf} from '../sandbox/home/uuidOf';
import {appUrl} from './backEnd';
import {getUnusedPhone} from './phones';
import {journey, signIn, typePin} from './support';

const createLink = (parameters: Record<string, string>) =>
  `${appUrl}/?${new URLSearchParams(parameters)}`;

journey('Links: a link from before the sign-in opens its screen afterwards', async user => {
  const {page} = user;
  await page.goto(createLink({productGroupUuid: uuidOf('Luz Serrana')}));
  await signIn(user);
  await page.getByRole('heading', {name: 'Luz Serrana'}).waitFor();

  await page.reload();
  await typePin(page, '2580');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
});

journey('Links: a link opens its screen after the user has typed the PIN', async user => {
  const {page} = user;
  await signIn(user);
  const places: [Record<string, string>, string][] = [
    [{screenName: 'Repayment'}, 'Payments'],
    [{screenName: 'LateFeeProtection'}, 'Late fee protection'],
    [{sectionNumber: '1'}, 'Power'],
    // A link opens the success screen without an order, so the screen is empty.
    [{screenName: 'MarketplaceSuccess'}, 'There is nothing here right now'],
    // A link with an unknown screen name leads home.
    [{screenName: 'Transfer'}, 'Pay your bills'],
  ];
  for (const [parameters, heading] of places) {
    await page.goto(createLink(parameters));
    await typePin(page, '2580');
    await page.getByRole('heading', {name: heading, exact: true}).waitFor();
  }
});

journey(
  "Links: a notice opens the shop, and doesn't come back",
  async user => {
    const {page} = user;
    await signIn(user);
    // Wait until the notice has slid in.
    await page.locator('iframe[title=Notice]').hover();
    // Before the notice's page has loaded, the app doesn't react to clicks in it.
    await page.getByRole('progressbar').first().waitFor({state: 'hidden'});
    await page.frameLocator('iframe[title=Notice]').getByText('Ver la tienda').click();
    await page.getByRole('heading', {name: 'Categories'}).waitFor();

    await page.reload();
    await typePin(page, '2580');
    await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
    // The notice would appear after two seconds, so wait longer than that.
    await page.waitForTimeout(2500);
    await page.getByRole('tab', {name: 'Payments'}).click();
    await page.getByRole('heading', {name: 'Payments'}).waitFor();
  },
  {phone: '5512346718'},
);

journey(
  'Links: a notice whose page fails to load is dismissed for good',
  async user => {
    const {page} = user;
    await page.route(/notices\/free-delivery/, route => route.abort());
    const dismissal = page.waitForRequest(/notification\/.*\/dismiss/);
    await signIn(user);
    await dismissal;
    await page.getByRole('tab', {name: 'Payments'}).click();
    await page.getByRole('heading', {name: 'Payments'}).waitFor();
  },
  {phone: getUnusedPhone('18')},
);
