import assert from 'node:assert/strict';
import {test} from 'node:test';
import {callBackEnd, confirmPhone} from './backEnd';
import {getUnusedPhone} from './phones';
import {
  enterPhone,
  enterPhoneAndCode,
  type Journey,
  journey,
  press,
  pressLast,
  typePin,
} from './support';

/** How long the back end takes to verify an identity. */
const IDENTITY_CHECK_MS = 5000;

/** Returns a phone number without an account. */
const newPhoneFor = (phone: string) => `5598${phone.slice(-6)}`;

async function getCurp(phone: string): Promise<string> {
  const {data} = await callBackEnd('GET', `sandbox/curps/${phone}`);
  return data.curp;
}

const fill = ({page}: Journey, name: string, text: string) =>
  page.getByRole('textbox', {name}).last().fill(text);

async function chooseNewPin({page}: Journey, pin: string) {
  await page.getByText('Create a new PIN to unlock Tavu').waitFor();
  await typePin(page, pin);
  await page.getByText('Enter your PIN once more').waitFor();
  await typePin(page, pin);
}

/** Starts an account recovery, and enters the user's CURP. */
async function enterCurp(user: Journey) {
  const {page, phone} = user;
  await press(page, 'SIGN IN');
  await press(page, 'New number? Update your account');
  await fill(user, 'CURP', (await getCurp(phone)).toLowerCase());
  await press(page, 'Continue');
}

journey('A forgotten PIN can be replaced with a code from the e-mail', async user => {
  const {page, expectError} = user;
  expectError(/40[01]/);
  await enterPhoneAndCode(user);
  await press(page, 'Forgot PIN');
  await fill(user, 'Code', 'ABC-124');
  await press(page, 'Next');
  await page.getByText('Wrong code.').waitFor();
  await fill(user, 'Code', 'ABC-123');
  await press(page, 'Next');
  await chooseNewPin(user, '1111');
  await page.getByText('That PIN is too easy to guess.').waitFor();

  // A user who goes back can still sign in with the old PIN, or request another code.
  await pressLast(page, 'Back');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '0000');
  await page.getByText('Wrong PIN.').waitFor();
  await press(page, 'Forgot PIN');
  await fill(user, 'Code', 'ABC-123');
  await press(page, 'Next');
  await chooseNewPin(user, '7391');
  await page.getByRole('tab', {name: 'Home'}).waitFor();

  await page.reload();
  await page.getByText('Enter your PIN to unlock Tavu').waitFor();
  await typePin(page, '7391');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

journey(
  'A user with a new number recovers the account with the CURP, the PIN and the e-mail',
  async user => {
    const {page, phone} = user;
    const newPhone = newPhoneFor(phone);
    await enterCurp(user);
    await page.getByRole('radio', {name: 'I have access to email'}).click();
    await press(page, 'Continue');
    await page.getByText('Please fill in your PIN').waitFor();
    await typePin(page, '2580');
    await fill(user, 'Code', 'ABC-123');
    await press(page, 'Next');
    await fill(user, 'Please enter your new number below', newPhone);
    await press(page, 'Continue');
    await fill(user, 'Code', '12345');
    await press(page, 'Continue');
    await page.getByRole('tab', {name: 'Home'}).waitFor();

    await page.reload();
    await press(page, 'Forgot PIN');
    await press(page, 'Log out');
    await enterPhoneAndCode({page, phone: newPhone});
    await typePin(page, '2580');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
);

journey(
  'A user without phone and e-mail recovers the account by verifying their identity',
  async user => {
    const {page, phone, expectError} = user;
    const newPhone = newPhoneFor(phone);
    expectError(/400|403/);
    await enterCurp(user);
    await page.getByRole('radio', {name: "I don't have access to email"}).click();
    await press(page, 'Continue');
    await press(page, 'Recover account');
    await fill(user, 'Email', 'gloria@correo.example');
    await page.getByRole('textbox', {name: /PIN: 1/}).click();
    await page.keyboard.type('7391');
    await fill(user, 'Phone number', `+52 ${newPhone}`);
    await press(page, 'Confirm');
    await fill(user, 'Code', '12345');
    await press(page, 'Continue');
    await page.getByText('That email has an account already.').waitFor();
    await fill(user, 'Email', `nuevo${phone}@correo.example`);
    await press(page, 'Confirm');
    await fill(user, 'Code', '12345');
    await press(page, 'Continue');

    await press(page, 'Accept and continue');
    const service = page.frameLocator('iframe');
    await service.getByRole('button', {name: 'Take the picture of your INE'}).click();
    await service.getByRole('button', {name: 'Record the video of your face'}).click();
    await page.getByText('We’re verifying your identity!').waitFor();
    await pressLast(page, 'Close');

    // While the identity check is pending, another recovery leads back to the same message.
    await enterCurp(user);
    await page.getByText('We’re verifying your identity!').waitFor();
    await pressLast(page, 'Close');
    await new Promise(resolve => setTimeout(resolve, IDENTITY_CHECK_MS));
    await enterPhoneAndCode({page, phone: newPhone});
    await typePin(page, '7391');
    await page.getByRole('tab', {name: 'Home'}).waitFor();
  },
);

journey('After cancelling a recovery, the user can sign in as before', async user => {
  const {page, phone} = user;
  const goBackTo = async (text: string) => {
    await pressLast(page, 'Back');
    await page.getByText(text).waitFor();
  };
  await enterPhone(user);
  await press(page, "Didn't receive a code?");
  await press(page, 'Update phone number');
  await fill(user, 'CURP', await getCurp(phone));
  await press(page, 'Continue');
  await page.getByRole('radio', {name: 'I have access to email'}).click();
  await press(page, 'Continue');
  await page.getByText('Please fill in your PIN').waitFor();
  await typePin(page, '2580');
  await fill(user, 'Code', 'ABC-123');
  await press(page, 'Next');
  await page.getByText('Please enter your new number below').waitFor();

  await goBackTo('Please fill in your PIN');
  await goBackTo("I don't have access to email");
  await goBackTo('Please fill in your CURP');
  await goBackTo(phone.replace(/^(..)(....)/, '$1 $2 '));
  await fill(user, 'Code', '12345');
  await press(page, 'CONTINUE');
  await page.getByText('Enter your personal unlock PIN').waitFor();
  await typePin(page, '2580');
  await page.getByRole('tab', {name: 'Home'}).waitFor();
});

test('The CURP alone gives no access to an account', async () => {
  const phone = getUnusedPhone();
  const newPhone = {number: `+52${newPhoneFor(phone)}`, countryIso2: 'MX'};
  const {data} = await callBackEnd('GET', `recovery/curp/${await getCurp(phone)}/exists`);
  const attempts: [status: number, method: string, path: string, body?: object][] = [
    [401, 'GET', 'v2/bootstrap'],
    [401, 'GET', 'recovery/code?code=ABC123'],
    [401, 'PUT', 'recovery/pin', {newPin: '7391'}],
    [401, 'PUT', 'recovery/phone/confirm-sms-code', {phoneNumber: newPhone, code: '12345'}],
    [401, 'POST', 'recovery/phone/confirm-pin', {pin: '2580'}],
    [
      400,
      'PUT',
      'recovery/phone/confirm-email-verification',
      {phoneNumber: {number: `+52${phone}`, countryIso2: 'MX'}, code: 'ABC123'},
    ],
  ];
  for (const [status, method, path, body] of attempts) {
    const {status: given} = await callBackEnd(method, path, {token: data.token, body});
    assert.equal(given, status, `${method} ${path}`);
  }
});

test('Nobody can continue a recovery that someone else has started', async () => {
  const phone = getUnusedPhone();
  const curp = await getCurp(phone);
  const phoneNumber = {number: `+52${phone}`, countryIso2: 'MX'};
  const newNumber = {number: `+52${newPhoneFor(phone)}`, countryIso2: 'MX'};
  const call = async (expectedStatus: number, request: string, token?: string, body?: object) => {
    const [method = '', path = ''] = request.split(' ');
    const {status, data} = await callBackEnd(method, path, {token, body});
    assert.equal(status, expectedStatus, request);
    return data?.token;
  };
  const confirmEmail = 'PUT recovery/phone/confirm-email-verification';
  const emailCode = {phoneNumber, code: 'ABC123'};

  // `finder` is an attacker who has the lost phone and can read its e-mail. `reader` is an attacker who knows
  // the CURP and can read the e-mail.
  const finder = await confirmPhone(phoneNumber.number);
  await call(200, 'POST recovery/start', finder);
  const finderWithEmail = await call(200, 'GET recovery/code?code=ABC123', finder);
  const reader = await call(200, `GET recovery/curp/${curp}/exists`);
  await call(400, confirmEmail, reader, emailCode);

  const owner = await call(200, `GET recovery/curp/${curp}/exists`);
  await call(200, 'POST recovery/phone/curp/send-email-verification', owner, {curp, pin: '2580'});
  await call(401, confirmEmail, reader, emailCode);
  // If the back end accepted this PIN, the owner's identity check would activate it.
  await call(401, 'POST recovery/user-without-credentials/draft', reader, {newPin: '7391'});
  const ownerWithEmail = await call(200, confirmEmail, owner, emailCode);
  await call(200, 'PUT recovery/phone/confirm-sms-code', ownerWithEmail, {
    phoneNumber: newNumber,
    code: '12345',
  });

  await call(401, 'POST login/pin', finder, {pin: '2580'});
  await call(401, 'PUT recovery/pin', finderWithEmail, {newPin: '7391'});
});
