import type {Page} from 'playwright-core';

export const toNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));

/** The first amount on the home screen is the credit. */
export const readCredit = async (page: Page) =>
  toNumber(
    await page
      .getByText(/^\$[\d,]+\.\d\d$/)
      .first()
      .innerText(),
  );
