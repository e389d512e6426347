import type {Page} from 'playwright-core';
import {press} from './steps';

/** The bank of this card asks the user to confirm each payment. */
export const CARD_WITH_CONFIRMATION = '4000002500003155';

/** Adds a debit card, and selects it. */
export async function addCard(page: Page, number: string) {
  await press(page, /^Add (a new )?debit card/);
  const form = page.frameLocator('iframe[title="Add debit card"]');
  await form.getByLabel('Card number').fill(number);
  await form.getByLabel('Expiry date').fill('1234');
  await form.getByLabel('CVC').fill('123');
  await press(page, 'Add debit card');
  await page.getByRole('radio', {name: new RegExp(number.slice(-4))}).click();
}

export const findBankPage = (page: Page) =>
  page.getByRole('dialog', {name: 'Your bank'}).locator('iframe');
