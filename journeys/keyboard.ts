import type {Locator, Page} from 'playwright-core';

const MOST_STOPS = 150;

/** Goes on with the Tab key until it reaches the target. */
async function tabTo(target: Locator) {
  await target.waitFor();
  for (let stops = 0; stops < MOST_STOPS; stops++) {
    if (await target.evaluate(element => element === document.activeElement)) {
      return;
    }
    await target.page().keyboard.press('Tab');
  }
  throw new Error(`The Tab key doesn't lead to ${target}`);
}

export async function pressKey(key: 'Enter' | 'Space', target: Locator) {
  await tabTo(target);
  await target.page().keyboard.press(key);
}

export async function typeInto(target: Locator, text: string) {
  await tabTo(target);
  await target.page().keyboard.type(text);
}

/** The heading that a screen reader reads out, since it has the focus. */
export const findFocusedHeading = (page: Page, text: string | RegExp) =>
  page.locator(':focus').and(page.getByRole('heading', {name: text}));
