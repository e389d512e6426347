import {readFileSync} from 'node:fs';
import type {Page} from 'playwright-core';
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader';
import {type Journey, journey, press, pressLast, signIn, waitForConfirmation} from './support';

const OTHER_ACCOUNT = '646180155123400101';
const CLOSED_ACCOUNT = '646180155100090000';

async function openProgramme(user: Journey) {
  await signIn(user);
  await press(user.page, 'Invite friends');
  await user.page.getByText('Your link to invite').waitFor();
}

/** Opens the form for withdrawing rewards. */
async function openWithdrawal(page: Page) {
  await press(page, 'See more');
  await press(page, 'Withdraw');
  await page.getByText('Amount to withdraw').waitFor();
}

journey(
  'Rewards: a rejected withdrawal keeps the input, and a double click withdraws once',
  async user => {
    const {page, expectError} = user;
    await openProgramme(user);
    await openWithdrawal(page);
    const clabe = page.getByRole('textbox', {name: 'CLABE'});
    await clabe.fill(CLOSED_ACCOUNT);
    expectError(/400/);
    await pressLast(page, 'Withdraw');
    await page.getByText('Your bank refused that account').waitFor();
    if ((await clabe.inputValue()) !== CLOSED_ACCOUNT) {
      throw new Error('The CLABE has to be typed again');
    }
    await page.getByRole('radio').click();
    await page.getByRole('button', {name: 'Withdraw'}).last().dblclick();
    await page.getByText('Your money is on its way').waitFor();
    await press(page, 'Done');

    await page.getByRole('heading', {name: 'Refer and win'}).scrollIntoViewIfNeeded();
    await press(page, 'Invite');
    await press(page, 'See more');
    await page.getByText("You can't withdraw cash").waitFor();
  },
);

journey(
  'Rewards: an unconfirmed withdrawal cannot be duplicated, and reports its success',
  async user => {
    const {page, dropResponse} = user;
    const withdraw = page.getByRole('button', {name: 'Withdraw'}).last();
    await openProgramme(user);
    await openWithdrawal(page);
    await page.getByRole('radio').click();
    const money = await dropResponse('referrals/cash-reward', {isLate: true});
    await withdraw.click();
    await page.getByText("We don't know yet whether it was made").waitFor();
    await press(page, 'Close');
    await page.getByRole('textbox', {name: 'CLABE'}).fill(OTHER_ACCOUNT);
    await withdraw.click();
    await page.getByText("We don't know yet whether it was made").waitFor();
    await press(page, 'Close');

    await money.arrive();
    await waitForConfirmation(page);
    await press(page, 'Close');
    await page.getByText('$0.00').last().waitFor();
  },
);

journey('Invitations: a friend who has not finished can be reminded', async user => {
  const {page} = user;
  await openProgramme(user);
  await press(page, 'See all');
  await page.getByRole('heading', {name: 'Your invitations'}).last().waitFor();
  await page.getByText('Their application was declined').waitFor();
  await pressLast(page, 'Remind');
  await page.getByText('We sent your reminder to Paola Rincón').waitFor();
  await page.getByRole('button', {name: 'Reminded', disabled: true}).waitFor();
});

/** Reads the QR code on the screen, as another phone would. */
async function readQrCode(page: Page): Promise<string | undefined> {
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')).buffer;
  prepareZXingModule({overrides: {wasmBinary}});
  const [code] = await readBarcodes(await page.screenshot());
  return code?.text;
}

journey('Invitations: the QR code contains the link that is shared', async user => {
  const {page} = user;
  await openProgramme(user);
  await page.evaluate(() => {
    navigator.share = async ({text = ''} = {}) => {
      document.body.dataset.shared = text;
    };
  });
  await press(page, 'Share link');
  const invitation = (await page.locator('body').getAttribute('data-shared')) ?? '';
  await press(page, 'See QR code');
  const code = page.getByRole('img', {name: 'Scan it to open your account'});
  await code.waitFor();
  // Wait until the sheet has slid up.
  await page.getByRole('button', {name: 'Close'}).last().click({trial: true});
  const link = await readQrCode(page);
  if (!link || !invitation.endsWith(link)) {
    throw new Error(`The code says ${link}, and the invitation "${invitation}"`);
  }
});
