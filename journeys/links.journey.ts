import {uuidOf} from '../sandbox/home/uuidOf';
import {address} from './backEnd';
import {drawPhone} from './phones';
import {journey, signIn, typePin} from './support';

const linkTo = (parameters: Record<string, string>) =>
  `${address}/?${new URLSearchParams(parameters)}`;

journey('Links: one that was opened before signing in waits, and opens once', async person => {
  const {page} = person;
  await page.goto(linkTo({productGroupUuid: uuidOf('Luz Serrana')}));
  await signIn(person);
  await page.getByRole('heading', {name: 'Luz Serrana'}).waitFor();

  await page.reload();
  await typePin(page, '2580');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
});

journey('Links: behind the lock each leads to its place', async person => {
  const {page} = person;
  await signIn(person);
  const places: [Record<string, string>, string][] = [
    [{screenName: 'Repayment'}, 'Payments'],
    [{screenName: 'LateFeeProtection'}, 'Late fee protection'],
    [{sectionNumber: '1'}, 'Power'],
    // Nothing was bought.
    [{screenName: 'MarketplaceSuccess'}, 'There is nothing here right now'],
    // Nobody has such a screen: the link leads home.
    [{screenName: 'Transfer'}, 'Pay your bills'],
  ];
  for (const [parameters, heading] of places) {
    await page.goto(linkTo(parameters));
    await typePin(page, '2580');
    await page.getByRole('heading', {name: heading, exact: true}).waitFor();
  }
});

journey(
  "Links: a notice leads to the shop, and doesn't come back",
  async person => {
    const {page} = person;
    await signIn(person);
    // It slides in.
    await page.locator('iframe[title=Notice]').hover();
    await page.frameLocator('iframe[title=Notice]').getByText('Ver la tienda').click();
    await page.getByRole('heading', {name: 'Categories'}).waitFor();

    await page.reload();
    await typePin(page, '2580');
    await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
    // It came after two seconds.
    await page.waitForTimeout(2500);
    await page.getByRole('tab', {name: 'Payments'}).click();
    await page.getByRole('heading', {name: 'Payments'}).waitFor();
  },
  {phone: '5512346718'},
);

journey(
  'Links: a notice whose page fails to load is dismissed for good',
  async person => {
    const {page} = person;
    await page.route(/notices\/free-delivery/, route => route.abort());
    const dismissal = page.waitForRequest(/notification\/.*\/dismiss/);
    await signIn(person);
    await dismissal;
    await page.getByRole('tab', {name: 'Payments'}).click();
    await page.getByRole('heading', {name: 'Payments'}).waitFor();
  },
  {phone: drawPhone('18')},
);
