import type {Locator, Page} from 'playwright-core';

interface User {
  page: Page;
  /** A phone number with an account. */
  phone: string;
}

const findButtons = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: typeof name === 'string'});

export const press = (page: Page, name: string | RegExp) => findButtons(page, name).first().click();

/** Presses the last button with this name. Use this if a screen below the current one has such a button, too. */
export const pressLast = (page: Page, name: string | RegExp) =>
  findButtons(page, name).last().click();

export async function typePin(page: Page, pin: string) {
  for (const digit of pin) {
    await press(page, digit);
  }
}

/** Enters the phone number, starting from the first screen. The next screen is for the code. */
export async function enterPhone({page, phone}: User) {
  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  await press(page, 'Continue');
}

/** Enters phone number and code, starting from the first screen. The next screen is for the PIN. */
export async function enterPhoneAndCode(user: User) {
  const {page} = user;
  await enterPhone(user);
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
}

/** Signs in, starting from the first screen. */
export async function signIn(user: User) {
  await enterPhoneAndCode(user);
  await typePin(user.page, '2580');
  await user.page.getByRole('tab', {name: 'Home'}).waitFor();
}

/** Simulates switching to another app and back, which makes the app refetch its data. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/**
 * Waits for the alert that an unconfirmed request has succeeded. Returns to the app every second, because
 * that triggers the check.
 */
export async function waitForConfirmation(page: Page) {
  const alert = page.getByText('It was made');
  while (!(await alert.isVisible())) {
    await page.waitForTimeout(1000);
    await returnToApp(page);
  }
}

/** Holds requests to a matching URL until the returned function is called. */
export async function holdRequests(page: Page, url: string | RegExp): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route(url, async route => {
    await released;
    await route.continue();
  });
  return release;
}

/** Waits until an element has stopped moving. Returns its distance from the top of the screen. */
export async function findTop(target: Locator): Promise<number> {
  const measureTop = async () => Math.round((await target.boundingBox())?.y ?? 0);
  let top = Number.NaN;
  let latest = await measureTop();
  while (latest !== top) {
    top = latest;
    await target.page().waitForTimeout(1500);
    latest = await measureTop();
  }
  return top;
}

/** The bank account that receives the cash loans. */
export const CLABE = '646180155123400101';

/** Opens the form for a cash loan, and fills it in. */
export async function fillInCashForm(page: Page) {
  await press(page, 'Withdraw');
  await page.getByRole('radio', {name: '$2,000.00'}).click();
  await page.getByRole('radio', {name: /^4 installments/}).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill(CLABE);
}
