import type {Locator, Page} from 'playwright-core';

interface Person {
  page: Page;
  /** A phone number with an account. */
  phone: string;
}

export const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', {name, exact: typeof name === 'string'})
    .first()
    .click();

export async function typePin(page: Page, pin: string) {
  for (const digit of pin) {
    await press(page, digit);
  }
}

/** From the first screen to the one that asks for the code. */
export async function enterPhone({page, phone}: Person) {
  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  await press(page, 'Continue');
}

/** From the first screen to the one that asks for the PIN. */
export async function enterPhoneAndCode(person: Person) {
  const {page} = person;
  await enterPhone(person);
  await page.getByRole('textbox', {name: 'Code'}).fill('12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
}

/** From the first screen to the tabs. */
export async function signIn(person: Person) {
  await enterPhoneAndCode(person);
  await typePin(person.page, '2580');
  await person.page.getByRole('tab', {name: 'Home'}).waitFor();
}

/** Leaves for another app and comes back, which has the app ask for news. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Waits for the news that something in doubt was made, as somebody does who looks in now and then. */
export async function waitForConfirmation(page: Page) {
  const news = page.getByText('It was made');
  while (!(await news.isVisible())) {
    await page.waitForTimeout(1000);
    await returnToApp(page);
  }
}

/** Keeps such requests on their way until what it returns is called. */
export async function holdRequests(page: Page, url: string | RegExp): Promise<() => void> {
  let letGo = () => {};
  const isLetGo = new Promise<void>(resolve => {
    letGo = resolve;
  });
  await page.route(url, async route => {
    await isLetGo;
    await route.continue();
  });
  return letGo;
}

/** How far down something stands once it has come to rest. */
export async function findTop(target: Locator): Promise<number> {
  const look = async () => Math.round((await target.boundingBox())?.y ?? 0);
  let top = Number.NaN;
  let latest = await look();
  while (latest !== top) {
    top = latest;
    await target.page().waitForTimeout(1500);
    latest = await look();
  }
  return top;
}
