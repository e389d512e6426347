import assert from 'node:assert/strict';
import {journey, press, signIn} from './support';

journey("On a shop's own page: the total is read, and the card filled in", async person => {
  const {page} = person;
  await signIn(person);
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
  await shop.getByRole('link', {name: 'Ir a pagar'}).click();

  await press(page, 'Pay with Tavu');
  await page.getByText('$1,010.00', {exact: true}).waitFor();
  await page.getByRole('radio').first().click();
  await press(page, 'Continue');
  await page.getByText('Your payments').waitFor();
  await press(page, /^Confirm/);

  await page.getByText('We filled in the details of your Tavu card.').waitFor();
  const number = await shop.getByRole('textbox', {name: 'Número de tarjeta'}).inputValue();
  assert.match(number, /^5200( \d{4}){3}$/);
  await page.getByRole('button', {name: number}).waitFor();
  await shop.getByRole('button', {name: 'Pagar'}).click();
  await shop.getByRole('heading', {name: '¡Gracias por tu compra!'}).waitFor();

  await press(page, 'Close');
  await page.getByRole('tab', {name: 'Payments'}).click();
  await page
    .getByRole('button', {name: /Moda Bugambilia/})
    .first()
    .waitFor();
});
