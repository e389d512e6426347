import type {Page} from 'playwright-core';
import {holdBack, type Journey, journey, press, signIn, tapOn, tapTwice} from './support';

/** What is to be signed is still there, and signed by one press. */
async function signOnce(page: Page, whatIsMade: string) {
  const confirm = page.getByRole('button', {name: /^Confirm/});
  await confirm.click();
  await page.getByText(whatIsMade).first().waitFor();
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', {name}).first();

async function getCash({page}: Journey) {
  await press(page, 'Withdraw');
  await tapTwice(page, radio(page, '$2,000.00'));
  await radio(page, /^4 installments/).click();
  await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
  await tapTwice(page, button(page, 'Done'), 4);
  await signOnce(page, 'Your loan is on its way!');
}

async function payBill({page}: Journey) {
  await press(page, 'Gas');
  await tapTwice(page, button(page, /^Gas Colibrí/));
  await page.getByRole('textbox', {name: 'Account number'}).fill('1234567995');
  await tapTwice(page, button(page, 'Done'));
  await page.getByRole('textbox', {name: 'Amount'}).fill('200');
  await tapTwice(page, button(page, 'Done'));
  await tapTwice(page, radio(page, /4 payments/));
  await signOnce(page, 'Payment was made to Gas Colibrí');
}

async function financePurchase({page}: Journey) {
  await page.getByRole('tab', {name: 'Card'}).click();
  await tapTwice(page, button(page, 'Get my card'));
  await tapTwice(page, button(page, 'Accept contract'));
  await tapTwice(page, button(page, /^Librería El Ahuehuete/).first());
  await tapTwice(page, button(page, 'Finance').first());
  await tapTwice(page, radio(page, /6 payments/));
  await tapTwice(page, button(page, 'Continue').last());
  await signOnce(page, 'Your purchase was financed!');
}

async function buyInShop({page}: Journey) {
  await page.getByRole('switch').click();
  await tapTwice(page, button(page, /Farmacia La Ceiba/).first());
  await tapTwice(page, button(page, 'Create virtual card'));
  await page.getByRole('textbox', {name: 'Purchase amount'}).fill('480');
  await tapTwice(page, button(page, 'Continue').last());
  await tapTwice(page, radio(page, /4 payments/));
  await tapTwice(page, button(page, 'Continue').last());
  await tapTwice(page, radio(page, /4242/));
  await tapTwice(page, button(page, 'Select payment method'));
  await signOnce(page, 'Your virtual card');
}

for (const [what, walk] of Object.entries({
  cash: getCash,
  'a bill': payBill,
  'a financed purchase': financePurchase,
  'a purchase in a shop': buyInShop,
})) {
  journey(`Two taps where one is enough sign nothing: ${what}`, async person => {
    await signIn(person);
    await walk(person);
  });
}

/** Has the page remember when there was something to sign. */
const WATCH = `new MutationObserver((_, observer) => {
  const buttons = [...document.querySelectorAll('[role=button]')];
  if (buttons.some(({textContent}) => textContent.startsWith('Confirm'))) {
    globalThis.cameUpAt = performance.now();
    observer.disconnect();
  }
}).observe(document.body, {childList: true, subtree: true, characterData: true})`;

journey(
  'Who taps again on a slow line, just as "Confirm" comes up, signs nothing',
  async person => {
    const {page} = person;
    await signIn(person);
    await press(page, 'Withdraw');
    await radio(page, '$2,000.00').click();
    await radio(page, /^4 installments/).click();
    await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
    const answer = await holdBack(page, '**/direct-loan');
    const tapAgain = await tapOn(page, button(page, 'Done'));
    await page.evaluate(WATCH);
    await page.waitForTimeout(800);
    answer();
    await button(page, /^Confirm/).waitFor();
    await tapAgain('cameUpAt + 47');
    await signOnce(page, 'Your loan is on its way!');
  },
);
