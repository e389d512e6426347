import {enterPhoneAndCode, journey, press, signIn, typePin} from './support';

journey(
  'Search: a user without credit can open a shop and a product',
  async user => {
    const {page} = user;
    await enterPhoneAndCode(user);
    await typePin(page, '2580');
    await press(page, 'Explore Tavu');
    await press(page, 'Search brands, stores and billers...');
    await page.getByRole('heading', {name: 'Top merchants'}).waitFor();
    // Type without a click, because the search field already has the focus.
    await page.keyboard.type('pinon');
    await press(page, /Bicis Piñón/);
    await page.getByRole('heading', {name: 'Bicis Piñón'}).first().waitFor();
    await page.goBack();
    await page.getByRole('textbox').fill('tenis');
    await press(page, /Liebre running shoes/);
    await page.getByRole('heading', {name: 'Tavu shop'}).waitFor();
    await page.goBack();
    await page.getByRole('textbox').fill('xyz');
    await page.getByText('We couldn\'t find "xyz"').waitFor();
    await press(page, 'Cancel');
    await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
  },
  {phone: '5512341366'},
);

journey('Search: a shop, a biller and a product can be found and opened', async user => {
  const {page} = user;
  await signIn(user);
  const find = async (words: string, result: RegExp) => {
    await press(page, 'Search brands, stores and billers...');
    await page.keyboard.type(words);
    await press(page, result);
  };
  await find('jacaranda', /Casa Jacaranda/);
  await page.getByRole('heading', {name: 'Casa Jacaranda'}).first().waitFor();
  await page.goBack();
  await press(page, 'Cancel');

  await find('serrana', /Luz Serrana/);
  await page.getByRole('heading', {name: 'Luz Serrana'}).waitFor();
  await page.goBack();
  await press(page, 'Cancel');

  await press(page, 'Search brands, stores and billers...');
  await page.keyboard.type('tenis');
  await page.getByRole('tab', {name: 'Products'}).click();
  await press(page, /Liebre running shoes/);
  await page.getByRole('heading', {name: 'Tavu shop'}).waitFor();
});
