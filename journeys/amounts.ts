import type {Page} from 'playwright-core';

export const toNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));

/** Returns the available credit, which is the first amount on the home screen. */
export const readCredit = async (page: Page) =>
  toNumber(
    await page
      .getByText(/^\$[\d,]+\.\d\d$/)
      .first()
      .innerText(),
  );
