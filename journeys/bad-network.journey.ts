import type {Locator, Page} from 'playwright-core';
import {type Journey, journey, press, typePin} from './support';

/** How many random walks: `TAVU_WALKS=50 npm run test:journeys -- bad-network` */
const WALKS = Number(process.env.TAVU_WALKS ?? 3);
const FIRST_SEED = 100;
const TIMEOUT_MS = 60_000;

/** Acts like a user on a bad network: closes messages and retries until the goal is on screen. */
async function persist(page: Page, goal: Locator, tryAgain: () => Promise<unknown>) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await goal.first().isVisible())) {
    if (Date.now() > end) {
      throw new Error(`The way to ${goal} is blocked`);
    }
    const message = page.getByRole('alertdialog').getByRole('button').last();
    if (await message.isVisible()) {
      await message.click();
    } else {
      // What can't be pressed now waits for an answer.
      await tryAgain().catch(() => {});
    }
    await goal
      .first()
      .waitFor({timeout: 1000})
      .catch(() => {});
  }
}

const quickly = {timeout: 500};
const pressIfPossible = (page: Page, name: string | RegExp) => () =>
  page.getByRole('button', {name}).first().click(quickly);

async function walk({page, phone}: Journey) {
  const home = page.getByRole('tab', {name: 'Home'});
  const sections = page.getByRole('heading', {name: 'Pay your bills'});
  const wait = async () => {};
  const enterPin = async () => {
    for (let digit = 0; digit < 4; digit++) {
      await page.getByRole('button', {name: 'Delete digit'}).click(quickly);
    }
    await typePin(page, '2580');
    await home.waitFor({timeout: 3000});
  };

  await press(page, 'SIGN IN');
  await page.getByRole('textbox', {name: 'Enter your phone number'}).fill(`+52 ${phone}`);
  const code = page.getByRole('textbox', {name: 'Code'});
  await persist(page, code, pressIfPossible(page, 'Continue'));
  await persist(page, page.getByText('Enter your personal unlock PIN'), async () => {
    await code.fill('12345', quickly);
    await pressIfPossible(page, 'CONTINUE')();
  });
  await persist(page, home, enterPin);
  await persist(page, sections, wait);

  await page.reload();
  await persist(page, home, enterPin);
  await persist(page, sections, wait);

  await press(page, /^Search/);
  await page.getByRole('textbox').fill('luz');
  await persist(page, page.getByRole('button', {name: /Luz/}), pressIfPossible(page, 'Try again'));
  await press(page, 'Cancel');

  await press(page, /^Notifications/);
  await persist(page, page.getByText('Keep your PIN safe'), pressIfPossible(page, 'Try again'));

  await page.reload();
  await press(page, 'Forgot PIN');
  await press(page, 'Log out');
  await persist(page, page.getByRole('button', {name: 'SIGN IN'}), wait);
}

for (let seed = FIRST_SEED; seed < FIRST_SEED + WALKS; seed++) {
  journey(`A walk on a bad network ends well: ${seed}`, async person => {
    person.expectError(/./);
    await person.page.context().setExtraHTTPHeaders({'x-sandbox-faults': `seed=${seed}`});
    await walk(person);
  });
}
