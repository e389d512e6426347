import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {enterPhoneAndCode, type Journey, journey, press, pressLast, typePin} from './support';

/** A new user. Each journey uses another last name, because two accounts can't have the same CURP. */
interface Newcomer extends Journey {
  lastName: string;
}

const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', {name});

/** A phone number without an account. Its ending decides the outcome of the application. */
const newPhone = (ending: string) => `55987${String(process.pid % 1000).padStart(3, '0')}${ending}`;

async function choose(page: Page, list: string, option: string) {
  await press(page, new RegExp(`^${list}`));
  await page.getByRole('radio', {name: option}).click();
}

async function enterCode({page, phone}: Journey) {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({latitude: 19.4326, longitude: -99.1332});
  await press(page, 'CREATE ACCOUNT');
  await field(page, 'Email').fill(`cliente${phone}@correo.example`);
  await field(page, 'Phone number').fill(phone);
  await press(page, 'CONTINUE');
  await field(page, 'Code').fill('12345');
}

async function confirmPhone(newcomer: Newcomer) {
  await enterCode(newcomer);
  await press(newcomer.page, 'CONTINUE');
}

async function chooseBirthYear(page: Page) {
  await press(page, /^Birth date/);
  await page.getByText('1990', {exact: true}).click();
  await page
    .getByRole('slider', {name: 'Year'})
    .and(page.locator('[aria-valuetext="1990"]'))
    .waitFor();
  await press(page, 'Done');
}

async function enterDetails({page, lastName}: Newcomer) {
  await field(page, 'Name(s)').fill('Lucía');
  await field(page, 'Paternal last name').fill(lastName);
  await field(page, 'Maternal last name').fill('Peña');
  await chooseBirthYear(page);
  await choose(page, 'Gender', 'Female');
  await choose(page, 'State of birth', 'Jalisco');
  await press(page, 'CONTINUE');
}

async function enterOccupation({page}: Newcomer) {
  await choose(page, 'Occupation', 'Student');
  await field(page, /monthly income/).fill('15,000');
  await press(page, 'CONTINUE');
}

/** Opens the form for an address that the search doesn't find. */
async function writeAddress({page}: Newcomer) {
  await field(page, /^Street, number/).fill('Privada Sin Mapa');
  await press(page, 'Enter my address');
}

async function chooseAddress({page}: Newcomer) {
  await field(page, /^Street, number/).fill('jacarandas');
  await press(page, /Calle Jacarandas/);
  await field(page, /^Exterior number/).fill('12');
  await press(page, 'Continue');
}

async function choosePin({page}: Newcomer, pin: string, confirmation = pin) {
  await page.getByText('Create a PIN').waitFor();
  await typePin(page, pin);
  await page.getByText('Enter your PIN once more').waitFor();
  await typePin(page, confirmation);
}

/** Completes the sign-up. The next screen shows whether the application was successful. */
async function signUp(newcomer: Newcomer) {
  await confirmPhone(newcomer);
  await enterDetails(newcomer);
  await press(newcomer.page, 'CONFIRM');
  await enterOccupation(newcomer);
  await chooseAddress(newcomer);
  await choosePin(newcomer, '7391');
}

journey(
  'Sign-up: going back keeps the input, and the new PIN signs in',
  async user => {
    const {page} = user;
    const newcomer = {...user, lastName: 'Morales'};
    await confirmPhone(newcomer);
    await enterDetails(newcomer);
    await press(page, 'CONFIRM');
    await enterOccupation(newcomer);

    await writeAddress(newcomer);
    await field(page, /^Exterior number/).fill('12');
    await pressLast(page, 'Back');
    await pressLast(page, 'Back');
    await page.getByRole('button', {name: /^Occupation.*Student/}).waitFor();
    await pressLast(page, 'Back');
    await pressLast(page, 'Back');
    await page.getByRole('button', {name: /^Birth date.*1990/}).waitFor();
    await page.getByRole('button', {name: /^State of birth.*Jalisco/}).waitFor();
    await press(page, 'CONTINUE');
    await press(page, 'CONFIRM');
    await press(page, 'CONTINUE');
    await writeAddress(newcomer);
    assert.equal(await field(page, /^Exterior number/).inputValue(), '12');
    await pressLast(page, 'Back');

    await chooseAddress(newcomer);
    await choosePin(newcomer, '7391');
    await page.getByText('$12,450.00').waitFor();
    await page.reload();
    await press(page, 'Forgot PIN');
    await press(page, 'Log out');
    await enterPhoneAndCode(newcomer);
    await typePin(page, '7391');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: newPhone('01')},
);

journey(
  'Sign-up: pasted texts are cleaned up',
  async user => {
    const {page, phone} = user;
    const newcomer = {...user, lastName: 'Zavala'};
    const paste = async (name: string | RegExp, text: string) => {
      await field(page, name).click();
      await page.keyboard.press('End');
      await page.keyboard.insertText(text);
    };
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: 19.4326, longitude: -99.1332});
    await press(page, 'CREATE ACCOUNT');
    await paste('Email', ` cliente${phone}@correo.example `);
    await paste('Phone number', `Cel. 044 (${phone.slice(0, 2)}) ${phone.slice(2)}\u202c`);
    await press(page, 'CONTINUE');
    await paste('Code', ' 12345 ');
    await press(page, 'CONTINUE');

    await paste('Name(s)', 'Luci\u0301a ');
    await paste('Paternal last name', ' Zavala');
    await paste('Maternal last name', 'Pen\u0303a');
    await chooseBirthYear(page);
    await choose(page, 'Gender', 'Female');
    await choose(page, 'State of birth', 'Jalisco');
    await press(page, 'CONTINUE');

    const curp = field(page, 'CURP');
    await curp.waitFor();
    const ownCurp = await curp.inputValue();
    await curp.selectText();
    await page.keyboard.insertText(` ${ownCurp.toLowerCase()} `);
    assert.equal(await curp.inputValue(), ownCurp);
    await press(page, 'CONFIRM');
    await choose(page, 'Occupation', 'Student');
    await paste(/monthly income/, '15,000.50');
    await press(page, 'CONTINUE');

    await chooseAddress(newcomer);
    const signup = page.waitForRequest(
      request =>
        request.method() === 'POST' && request.postData()?.includes('maternalLastName') === true,
    );
    await choosePin(newcomer, '7391');
    const {firstName, maternalLastName, income} = (await signup).postDataJSON();
    assert.deepEqual([firstName, maternalLastName], ['Lucía', 'Peña']);
    assert.equal(income.amountE5, 15_000 * 100_000);
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: newPhone('04')},
);

journey(
  'Sign-up: starting and leaving an account recovery changes nothing',
  async user => {
    const {page, phone, expectError} = user;
    const newcomer = {...user, lastName: 'Quiroga'};
    const goBackTo = async (text: string) => {
      await pressLast(page, 'Back');
      await page.getByText(text).last().waitFor();
    };
    expectError(/409/);
    await confirmPhone(newcomer);
    await enterDetails(newcomer);
    const curp = field(page, 'CURP');
    await curp.waitFor();
    const ownCurp = await curp.inputValue();
    await curp.fill('HEGG560427MVZRRL04');
    await press(page, 'CONFIRM');
    await press(page, 'Update phone number');
    await press(page, 'Reset PIN');
    await field(page, 'Enter your phone number').fill('+52 5512340001');
    await press(page, 'Continue');
    await page.getByText('55 1234 0001').waitFor();

    await goBackTo('Enter your phone number');
    await goBackTo('What would you like to recover?');
    await goBackTo('This CURP is already connected to an account');
    await press(page, 'Dismiss');
    await curp.fill(ownCurp);
    await press(page, 'CONFIRM');
    await page.getByRole('button', {name: /^Occupation/}).waitFor();

    // The abandoned recovery has not replaced the phone number of the sign-up.
    await goBackTo('Step 2 of 4');
    await goBackTo('Tell us about yourself');
    await goBackTo(phone.replace(/^(..)(....)/, '$1 $2 '));
    await field(page, 'Code').fill('12345');
    await press(page, 'CONTINUE');
    await page.getByRole('button', {name: /^Birth date.*1990/}).waitFor();
    const referral = page.waitForRequest(/maybe-update-referral-link/);
    await press(page, 'CONTINUE');
    assert.equal((await referral).postDataJSON().phoneNumber.number, `+52${phone}`);
    await press(page, 'CONFIRM');
    await enterOccupation(newcomer);
    await chooseAddress(newcomer);
    await choosePin(newcomer, '7391');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: newPhone('03')},
);

journey(
  'Sign-up: rejected input can be corrected in its field',
  async user => {
    const {page, expectError} = user;
    const newcomer = {...user, lastName: 'Salinas'};
    expectError(/400|409/);
    await confirmPhone(newcomer);
    await enterDetails(newcomer);
    const curp = field(page, 'CURP');
    await curp.waitFor();
    const ownCurp = await curp.inputValue();

    await curp.fill('HEGG560427MVZRRL04');
    await press(page, 'CONFIRM');
    await page.getByText('This CURP is already connected to an account').waitFor();
    await press(page, 'Dismiss');
    // This CURP is valid, but was generated from another name.
    await curp.fill('MOPA900305MJCRXN03');
    await press(page, 'CONFIRM');
    await enterOccupation(newcomer);
    await chooseAddress(newcomer);

    await page.getByText('Create a PIN').waitFor();
    await typePin(page, '3456');
    await page.getByText('PIN cannot have consecutive digits').waitFor();
    await choosePin(newcomer, '1111', '1112');
    await page.getByText('Codes do not match. Try again.').waitFor();
    await choosePin(newcomer, '1111');
    await page.getByText('That PIN is too easy to guess.').waitFor();
    await choosePin(newcomer, '7391');

    await page.getByText("That CURP doesn't fit your name.").waitFor();
    await curp.fill(ownCurp);
    await press(page, 'CONFIRM');
    await press(page, 'CONTINUE');
    await chooseAddress(newcomer);
    await choosePin(newcomer, '7391');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
  {phone: newPhone('02')},
);

journey(
  'Sign-up: credit that requires the location is approved once the user shares it',
  async user => {
    const {page} = user;
    await signUp({...user, lastName: 'Ibarra'});
    await press(page, 'Share location');
    await page.getByText('$12,450.00').waitFor();
  },
  {phone: newPhone('44')},
);

for (const {ending, lastName, outcome} of [
  {ending: '55', lastName: 'Fuentes', outcome: 'Sorry, we can’t approve'},
  {ending: '66', lastName: 'Escobar', outcome: "You're on the waitlist!"},
]) {
  journey(
    `Sign-up: an applicant without credit sees "${outcome}"`,
    async user => {
      await signUp({...user, lastName});
      await user.page.getByText(outcome).waitFor();
    },
    {phone: newPhone(ending)},
  );
}
