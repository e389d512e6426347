import assert from 'node:assert/strict';
import {readFile} from 'node:fs/promises';
import type {Page} from 'playwright-core';
import {type Journey, journey, press, pressLast, signIn} from './support';

async function openLoan(user: Journey, name: RegExp) {
  const {page} = user;
  await signIn(user);
  await page.getByRole('tab', {name: 'Payments'}).click();
  await press(page, name);
  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
}

/** Returns the content of the contract. Browsers without a PDF viewer download it instead of showing it. */
async function readDocument(page: Page): Promise<string> {
  const frame = page.getByTitle('Loan Contract');
  await frame.or(page.getByRole('button', {name: 'Download PDF'})).waitFor();
  if (await frame.isVisible()) {
    const address = await frame.getAttribute('src');
    return page.evaluate(`fetch('${address}').then(file => file.text())`);
  }
  const download = page.waitForEvent('download');
  await press(page, 'Download PDF');
  return readFile(await (await download).path(), 'latin1');
}

journey('A loan shows its order and its contract', async user => {
  const {page} = user;
  await openLoan(user, /Cenzontle/);
  await page.getByText('Order in progress').waitFor();
  await page.getByText('4821').waitFor();

  await press(page, 'Loan Contract');
  const contract = await readDocument(page);
  assert.match(contract, /^%PDF/);
  assert.ok(contract.includes('Cenzontle'));

  await press(page, 'Back');
  await press(page, 'Late fees');
  await page.getByText('10 days after the date').waitFor();
});

journey('The card of a loan can be changed', async user => {
  const {page} = user;
  await openLoan(user, /Electro Mezquite/);
  await page.getByText('Visa *4242').waitFor();
  await press(page, 'Change');
  await page.getByRole('radio', {name: /4444/}).click();
  await pressLast(page, 'Change');

  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();
  await page.getByText('Mastercard *4444').waitFor();
  await press(page, 'Back');
  await press(page, /Electro Mezquite/);
  await page.getByText('Mastercard *4444').waitFor();
});

journey('The virtual card of a purchase can be revealed and copied', async user => {
  const {page} = user;
  await openLoan(user, /Electro Mezquite/);
  await press(page, 'View');
  await press(page, /\*\*\*\* 8210/);
  await page.getByText('5200 8282 8282 8210').waitFor();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await press(page, 'Copy: Card number');
  await page.getByText('Copied!').waitFor();
  assert.equal(await page.evaluate('navigator.clipboard.readText()'), '5200828282828210');
});
