import type {Locator, Page} from 'playwright-core';
import {type Journey, journey, press, typePin} from './support';

/**
 * How often the journey runs, each time with other network faults. To run it 50 times, use `TAVU_WALKS=50 npm
 * run test:journeys -- bad-network`.
 */
const RUNS = Number(process.env.TAVU_WALKS ?? 3);
const FIRST_SEED = 100;
const TIMEOUT_MS = 60_000;

/** Acts like a user on a bad network: closes messages and retries until the goal is on screen. */
async function retryUntilVisible(page: Page, goal: Locator, tryAgain: () => Promise<unknown>) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await goal.first().isVisible())) {
    if (Date.now() > end) {
      throw new Error(`${goal} did not appear`);
    }
    const message = page.getByRole('alertdialog').getByRole('button').last();
    if (await message.isVisible()) {
      await message.click();
    } else {
      // Ignore errors, because the button is disabled while a request is pending.
      await tryAgain().catch(() => {});
    }
    await goal
      .first()
      .waitFor({timeout: 1000})
      .catch(() => {});
  }
}

const SHORT_TIMEOUT = {timeout: 500};
const tryPress = (page: Page, name: string | RegExp) => () =>
  page.getByRole('button', {name}).first().click(SHORT_TIMEOUT);

async function visitScreens({page, phone}: Journey) {
  const home = page.getByRole('tab', {name: 'Home'});
  const sections = page.getByRole('heading', {name: 'Pay your bills'});
  const wait = async () => {};
  const enterPin = async () => {
    for (let digit = 0; digit < 4; digit++) {
      await page.getByRole('button', {name: 'Delete digit'}).click(SHORT_TIMEOUT);
    }
    await typePin(page, '2580');
    await home.waitFor({timeout: 3000});
  };

  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  const code = page.getByRole('textbox', {name: 'Code'});
  await retryUntilVisible(page, code, tryPress(page, 'Continue'));
  await retryUntilVisible(page, page.getByText('Enter your personal unlock PIN'), async () => {
    await code.fill('12345', SHORT_TIMEOUT);
    await tryPress(page, 'CONTINUE')();
  });
  await retryUntilVisible(page, home, enterPin);
  await retryUntilVisible(page, sections, wait);

  await page.reload();
  await retryUntilVisible(page, home, enterPin);
  await retryUntilVisible(page, sections, wait);

  await press(page, /^Search/);
  await page.getByRole('textbox').fill('luz');
  await retryUntilVisible(
    page,
    page.getByRole('button', {name: /Luz/}),
    tryPress(page, 'Try again'),
  );
  await press(page, 'Cancel');

  await press(page, /^Notifications/);
  await retryUntilVisible(page, page.getByText('Keep your PIN safe'), tryPress(page, 'Try again'));

  await page.reload();
  await press(page, 'Forgot PIN');
  await press(page, 'Log out');
  await retryUntilVisible(page, page.getByRole('button', {name: 'SIGN IN'}), wait);
}

for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
  journey(`Random network faults never leave the user stuck: seed ${seed}`, async user => {
    user.expectError(/./);
    await user.page.context().setExtraHTTPHeaders({'x-sandbox-faults': `seed=${seed}`});
    await visitScreens(user);
  });
}
