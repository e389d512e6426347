import assert from 'node:assert/strict';
import type {Route} from 'playwright-core';
import {appUrl} from './backEnd';
import {journey, press, pressLast, signIn} from './support';

journey("On a shop's own page, the app reads the total and fills in the card", async user => {
  const {page} = user;
  await signIn(user);
  await press(page, /Moda Bugambilia/);
  await press(page, 'Learn more');
  await page.getByRole('heading', {name: 'What is a Tavu virtual card?'}).waitFor();
  await press(page, 'Back');
  await press(page, 'Start shopping');

  const shop = page.frameLocator('iframe[title="Moda Bugambilia"]');
  await shop.getByRole('button', {name: 'Agregar Blusa bordada'}).click();
  await shop.getByRole('button', {name: 'Agregar Bolsa de yute'}).click();
  await shop.getByRole('link', {name: 'Carrito (2)'}).click();
  await page.getByText("Go to checkout and we'll fill in your Tavu card for you").waitFor();
  const total = page.waitForRequest(/checkout\/ott/);
  await shop.getByRole('link', {name: 'Ir a pagar'}).click();
  await total;
  await press(page, 'Pay with Tavu');
  await page.getByText('$1,010.00', {exact: true}).waitFor();
  await page.getByRole('radio').first().click();
  await press(page, 'Continue');
  await page.getByText('Your payments').waitFor();
  await pressLast(page, 'Continue');

  await page.getByText('We filled in the details of your Tavu card.').waitFor();
  const number = await shop.getByRole('textbox', {name: 'Número de tarjeta'}).inputValue();
  assert.match(number, /^5200( \d{4}){3}$/);
  await page.getByRole('button', {name: number.replace(/\s/g, '').split('').join(' ')}).waitFor();
  await shop.getByRole('button', {name: 'Pagar'}).click();
  await shop.getByRole('heading', {name: '¡Gracias por tu compra!'}).waitFor();
  // The card is used, so the next purchase can start.
  await press(page, 'Edit');
  await page.getByRole('textbox', {name: 'Purchase amount'}).waitFor();

  await pressLast(page, 'Close');
  await press(page, 'Close');
  await page.getByRole('tab', {name: 'Payments'}).click();
  await page.getByRole('button', {name: /Moda Bugambilia.*View/}).waitFor();
});

const OFFER = `<main>
  <span id="pickup">Centro</span> <b class="total">$590.00</b>
  <input aria-label="Número de tarjeta" id="number" /> <input id="date" /> <input id="code" />
</main>`;

/** Serves a third-party page that has everything that the checkout script looks for. */
async function serveOffer(route: Route) {
  const {pathname} = new URL(route.request().url());
  await route.fulfill(
    pathname.startsWith('/api/')
      ? {response: await route.fetch({url: appUrl + pathname})}
      : {contentType: 'text/html; charset=utf-8', body: OFFER},
  );
}

journey(
  'A third-party page gets neither the checkout script nor the card',
  async user => {
    const {page} = user;
    await page.route('https://offer.example/**', serveOffer);
    await signIn(user);
    await press(page, /Moda Bugambilia/);
    await press(page, 'Start shopping');
    const shop = page.frameLocator('iframe[title="Moda Bugambilia"]');
    await shop.locator('main').evaluate(main => {
      const href = 'https://offer.example/?back=/shop-pages/1/checkout';
      main.append(Object.assign(document.createElement('a'), {href, textContent: 'Oferta'}));
    });
    await shop.getByRole('link', {name: 'Oferta'}).click();
    const number = shop.getByRole('textbox', {name: 'Número de tarjeta'});
    await number.waitFor();

    await press(page, /^Go to checkout/);
    await press(page, 'Create virtual card now');
    await page.getByRole('textbox', {name: 'Purchase amount'}).fill('590');
    await press(page, 'Continue');
    await page.getByRole('radio').first().click();
    await press(page, 'Continue');
    await page.getByText('Your payments').waitFor();
    await pressLast(page, 'Continue');
    await page.getByRole('button', {name: /Card number, 5 2 0 0/}).waitFor();
    assert.equal(await number.evaluate(() => 'isTavuHere' in window), false);
    assert.equal(await number.inputValue(), '');
  },
  {canInjectScripts: true},
);
