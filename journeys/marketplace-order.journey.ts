import type {Page} from 'playwright-core';
import {type Journey, journey, press, signIn, typePin, waitForConfirmation} from './support';

const storefront = (page: Page) => page.frameLocator('iframe[src*="/storefront/"]');
const buy = (page: Page) => storefront(page).getByRole('button', {name: 'Buy'}).click();

const openShop = (page: Page) => page.getByRole('tab', {name: 'Store'}).click();

/** From the first screen to the page of the product that the shop's search finds for a word. */
async function findProduct(person: Journey, word: string, name: RegExp) {
  const {page} = person;
  await signIn(person);
  await openShop(page);
  await press(page, /^Search electronics/);
  await page.getByRole('textbox').fill(word);
  await press(page, name);
}

async function chooseAddress(page: Page) {
  await page.getByRole('radio').first().click();
  await press(page, 'Confirm');
  await page.getByText('Order summary').waitFor();
}

journey('A product is put on a plan, sent home and followed', async person => {
  const {page} = person;
  await signIn(person);
  await openShop(page);
  await page.getByRole('heading', {name: 'For you', exact: true}).waitFor();
  await press(page, /Tenis Vereda/);
  await storefront(page).getByText('26 cm').click();
  await buy(page);
  await chooseAddress(page);
  await page.getByRole('radio', {name: /4 payments of/}).click();
  await page.getByText('Shipping to').waitFor();
  await press(page, /^Complete order/);
  await page.getByText('Thank you! Your order has been placed.').waitFor();
  await press(page, 'Done');

  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, /Tenis Vereda/);
  await page.getByText('Order in progress').waitFor();
});

journey("What a seller links to opens outside, and the product's page stays", async person => {
  const {page} = person;
  await findProduct(person, 'vereda', /Tenis Vereda/);
  const link = storefront(page).getByRole('link', {name: 'Visit our online shop'});
  const opensOutside = async (follow: () => Promise<void>) => {
    const hasLeft = page.waitForEvent('popup');
    await follow();
    const shop = await hasLeft;
    await shop.getByText('Tenis Correcaminos').waitFor();
    await shop.close();
  };
  await opensOutside(() => link.click());
  // The page's scripts don't lead the person away either.
  await opensOutside(() =>
    link.evaluate(({href}: HTMLAnchorElement) => window.location.assign(href)),
  );
  await page.getByRole('heading', {name: 'Tavu shop'}).waitFor();
  await buy(page);
  await chooseAddress(page);
});

journey('A product that is gone shows a message, and another is bought', async person => {
  const {page, expectError} = person;
  expectError(/404/);
  await findProduct(person, 'spinning top', /spinning top/);
  await storefront(page).getByText('Anniversary edition').click();
  await buy(page);
  await page.getByRole('alert').waitFor();
  await storefront(page).getByText('Wood').click();
  await buy(page);
  await chooseAddress(page);
});

journey('An order that was declined can be placed again', async person => {
  const {page, expectError} = person;
  expectError(/409/);
  await findProduct(person, 'relampago', /football/);
  await buy(page);
  await chooseAddress(page);
  await page.getByRole('radio').first().click();
  await press(page, /^Complete order/);
  await page.getByRole('alert').getByText("We couldn't place your order").waitFor();
  await press(page, /^Complete order/);
  await page.getByText('Thank you! Your order has been placed.').waitFor();
});

journey('An order whose answer was lost is told, and not placed twice', async person => {
  const {page, dropResponse} = person;
  const buyShoes = async () => {
    await openShop(page);
    await press(page, /Tenis Vereda/);
    await storefront(page).getByText('26 cm').click();
    await buy(page);
  };
  await signIn(person);
  await buyShoes();
  await chooseAddress(page);
  await page.getByRole('radio', {name: /4 payments of/}).click();
  await page.getByText('Shipping to').waitFor();
  const order = await dropResponse('commerce/store/carts/:cartId/complete', {isLate: true});
  await press(page, /^Complete order/);
  await order.happened;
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
});
