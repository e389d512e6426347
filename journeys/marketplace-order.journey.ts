import type {Locator, Page} from 'playwright-core';
import {
  findTop,
  type Journey,
  journey,
  press,
  signIn,
  typePin,
  waitForConfirmation,
} from './support';

const storefront = (page: Page) => page.frameLocator('iframe[src*="/storefront/"]');

/** Clicks in the product's page once it has loaded. Before that, the app doesn't react to such clicks. */
async function clickInStorefront(page: Page, target: Locator) {
  await target.waitFor();
  await page.getByRole('progressbar').waitFor({state: 'hidden'});
  await target.click();
}

const buy = (page: Page) =>
  clickInStorefront(page, storefront(page).getByRole('button', {name: 'Buy'}));

const openShop = (page: Page) => page.getByRole('tab', {name: 'Store'}).click();

/** Signs in, searches the marketplace for a word, and opens a product. */
async function findProduct(user: Journey, word: string, name: RegExp) {
  const {page} = user;
  await signIn(user);
  await openShop(page);
  await press(page, /^Search electronics/);
  await page.getByRole('textbox').fill(word);
  await press(page, name);
}

async function chooseAddress(page: Page) {
  const address = page.getByRole('radio').first();
  // On a busy machine, a click could miss the address while its screen slides in.
  await findTop(address);
  await address.click();
  await press(page, 'Confirm');
  await page.getByText('Order summary').waitFor();
}

journey(
  'Marketplace: a product is bought in instalments, and its order can be followed',
  async user => {
    const {page} = user;
    await signIn(user);
    await openShop(page);
    await page.getByRole('heading', {name: 'For you', exact: true}).waitFor();
    await press(page, /Tenis Vereda/);
    await storefront(page).getByText('26 cm').click();
    await buy(page);
    await chooseAddress(page);
    await page.getByRole('radio', {name: /4 payments of/}).click();
    await page.getByText('Shipping to').waitFor();
    await press(page, 'Complete order');
    await page.getByText('Thank you! Your order has been placed.').waitFor();
    await press(page, 'Done');

    await page.getByRole('tab', {name: 'Payments'}).click();
    await press(page, /Tenis Vereda/);
    await page.getByText('Order in progress').waitFor();
  },
);

journey(
  "Marketplace: a seller's links open outside the app, and the product's page stays",
  async user => {
    const {page} = user;
    await findProduct(user, 'vereda', /Tenis Vereda/);
    const link = storefront(page).getByRole('link', {name: 'Visit our online shop'});
    const opensOutside = async (follow: () => Promise<void>) => {
      const hasLeft = page.waitForEvent('popup');
      await follow();
      const shop = await hasLeft;
      await shop.getByText('Tenis Correcaminos').waitFor();
      await shop.close();
    };
    await opensOutside(() => clickInStorefront(page, link));
    // A script that opens the link must not replace the product's page either.
    await opensOutside(() =>
      link.evaluate(({href}: HTMLAnchorElement) => window.location.assign(href)),
    );
    await page.getByRole('heading', {name: 'Tavu shop'}).waitFor();
    await buy(page);
    await chooseAddress(page);
  },
);

journey(
  'Marketplace: an unavailable product shows an error, and another can be bought',
  async user => {
    const {page, expectError} = user;
    expectError(/404/);
    await findProduct(user, 'spinning top', /spinning top/);
    await storefront(page).getByText('Anniversary edition').click();
    await buy(page);
    await page.getByRole('alert').waitFor();
    await storefront(page).getByText('Wood').click();
    await buy(page);
    await chooseAddress(page);
  },
);

journey('Marketplace: a declined order can be placed again', async user => {
  const {page, expectError} = user;
  expectError(/409/);
  await findProduct(user, 'relampago', /football/);
  await buy(page);
  await chooseAddress(page);
  await page.getByRole('radio').first().click();
  await press(page, 'Complete order');
  await page.getByRole('alert').getByText("We couldn't place your order").waitFor();
  await press(page, 'Complete order');
  await page.getByText('Thank you! Your order has been placed.').waitFor();
});

journey(
  'Marketplace: an unconfirmed order survives a restart, and is not placed twice',
  async user => {
    const {page, dropResponse} = user;
    const buyShoes = async () => {
      await openShop(page);
      await press(page, /Tenis Vereda/);
      await storefront(page).getByText('26 cm').click();
      await buy(page);
    };
    await signIn(user);
    await buyShoes();
    await chooseAddress(page);
    await page.getByRole('radio', {name: /4 payments of/}).click();
    await page.getByText('Shipping to').waitFor();
    const order = await dropResponse('commerce/store/carts/:cartId/complete', {isLate: true});
    await press(page, 'Complete order');
    await order.untilDropped;
    await page.reload();
    await typePin(page, '2580');
    await page.getByText("We don't know yet whether it was made").waitFor();
    await press(page, 'Close');
    await buyShoes();
    await page.getByText("We don't know yet whether it was made").waitFor();
    await press(page, 'Close');

    await order.arrive();
    await waitForConfirmation(page);
    await press(page, 'See my payments');
    await page.getByText('Order in progress').waitFor();
  },
);
