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
