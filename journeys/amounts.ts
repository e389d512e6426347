import type {Page} from 'playwright-core';

export const toNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));

/** Returns the available credit from the home screen. */
export const readCredit = async (page: Page) =>
  toNumber(
    await page
      .getByRole('button', {name: /^Credit available/})
      .getByText(/^\$/)
      .innerText(),
  );

/** Waits until the home screen shows the credit after a purchase, a payment or a cancellation. */
export async function waitForCredit(page: Page, isExpected: (credit: number) => boolean) {
  while (!isExpected(await readCredit(page))) {
    await page.waitForTimeout(100);
  }
}
