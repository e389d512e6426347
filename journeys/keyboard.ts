import type {Locator, Page} from 'playwright-core';

const MAX_TAB_STOPS = 150;

/** Presses the Tab key until the target has the focus. */
async function tabTo(target: Locator) {
  await target.waitFor();
  for (let stops = 0; stops < MAX_TAB_STOPS; stops++) {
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

/** Finds the heading that has the focus. Screen readers read this heading aloud. */
export const findFocusedHeading = (page: Page, text: string | RegExp) =>
  page.locator(':focus').and(page.getByRole('heading', {name: text}));
