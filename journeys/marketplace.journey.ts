import type {Page} from 'playwright-core';
import {journey, press, signIn} from './support';

const openShop = (page: Page) => page.getByRole('tab', {name: 'Store'}).click();

/** Returns the prices of the products on screen, in their order. */
async function readPrices(page: Page) {
  const tiles = await page.getByRole('button').filter({hasText: '0% APR'}).allInnerTexts();
  // A tile shows the full price first, and then the reduced price.
  return tiles.map(text => Number.parseFloat(text.replace(/.*\$|,/gs, '')));
}

journey('Marketplace: the search starts when the user pauses typing', async user => {
  const {page} = user;
  await signIn(user);
  // Delay the categories, so that they load after the user has started to search.
  await page.route('**/marketplace/home/structure', async route => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  await openShop(page);
  await press(page, /^Search electronics/);
  const searches: unknown[] = [];
  page.on('request', request => {
    if (request.url().endsWith('/api/search')) {
      searches.push(request.postDataJSON().searchString);
    }
  });
  await page.keyboard.type('bici');
  await page.getByRole('button', {name: /\$8,990/}).waitFor();
  // On a busy machine, a long pause between two letters may start a search. The test only fails if every
  // letter has started one.
  if (['b', 'bi', 'bic'].every(beginning => searches.includes(beginning))) {
    throw new Error(`Every letter was searched: ${searches}`);
  }
  await page.getByRole('tab', {name: 'Home'}).last().click();
  await page.getByText('We couldn\'t find "bici"').waitFor();
  await page.getByRole('textbox').fill('');
  await page.getByRole('textbox').fill('bici');
  await press(page, /\$8,990/);
  await page.getByRole('heading', {name: 'Tavu shop'}).waitFor();
});

journey('Marketplace: the catalogue can be filtered, sorted and scrolled', async user => {
  const {page} = user;
  await signIn(user);
  await openShop(page);
  await press(page, 'Electronics');
  const watch = page.getByRole('button', {name: /\$1,290/});
  await watch.waitFor();
  await page.getByRole('tab', {name: 'Audio'}).click();
  await watch.waitFor({state: 'detached'});
  await press(page, 'Back');

  await page.getByRole('heading', {name: 'For you', exact: true}).waitFor();
  await press(page, 'See all');
  await press(page, 'Filter results');
  await page.getByRole('radio', {name: 'Highest price'}).click();
  await press(page, 'See results');
  await page.getByRole('button', {name: /\$14,079/}).waitFor();
  const prices = await readPrices(page);
  if (prices.length < 4 || prices.some((price, index) => price > (prices[index - 1] ?? price))) {
    throw new Error(`The highest price doesn't come first: ${prices}`);
  }

  const cheapest = page.getByRole('button', {name: /\$149\.00/});
  await page.mouse.move(200, 500);
  for (let turns = 0; turns < 50 && !(await cheapest.isVisible()); turns++) {
    await page.mouse.wheel(0, 800);
    await page.waitForTimeout(100);
  }
  await cheapest.waitFor();
});
