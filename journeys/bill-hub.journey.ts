import {showBarcode} from './camera';
import {journey, press, signIn} from './support';

journey('Bills: a biller is added by its barcode, and its bill is paid from home', async user => {
  const {page} = user;
  await signIn(user);
  await press(page, 'Manage bills');
  await press(page, 'Add biller');
  await press(page, /^Energía Quetzal/);
  await showBarcode(page, '123456789012345678901321');
  await press(page, 'Scan code');
  await page.getByRole('button', {name: /^Energía Quetzal.*\$321.00.*Pay$/}).waitFor();

  await press(page, 'Back');
  await page.getByRole('button', {name: 'Manage bills'}).waitFor();
  await press(page, /^Energía Quetzal.*\$321.00/);
  await page.getByRole('radio', {name: '1 payment of $321.00'}).click();
  await press(page, /^Confirm/);
  await page.getByText('Your payment was processed successfully').waitFor();
  await press(page, 'Done');
  await page.getByRole('button', {name: /^Energía Quetzal/}).waitFor({state: 'detached'});
  await press(page, 'Manage bills');
  await press(page, /^Energía Quetzal.*\$321.00.*Paid with Tavu/);
  await page.getByText('Transaction ID').waitFor();
});

journey('Bills: without a camera, the barcode number can be typed and corrected', async user => {
  const {page, expectError} = user;
  const code = page.getByRole('textbox', {name: 'Type ID number on barcode'});
  await signIn(user);
  await press(page, 'Manage bills');
  await press(page, 'Add biller');
  await press(page, /^Predial Ciudad Esmeralda/);
  await press(page, 'Scan code');
  expectError(/400/);
  await code.fill('1234 5678 9012 3456 7999');
  await press(page, 'Submit');
  await page.getByRole('alert').getByText("We can't find that number.").waitFor();
  await press(page, 'Scan code');
  await code.press('End');
  await code.press('Backspace');
  await code.press('5');
  await press(page, 'Submit');
  await page.getByRole('button', {name: /^Predial.*\$995.00.*Pay$/}).waitFor();

  const biller = /^Predial Ciudad Esmeralda, \d+$/;
  await press(page, biller);
  await press(page, 'Delete biller');
  await page.getByRole('button', {name: biller}).waitFor({state: 'detached'});
});
