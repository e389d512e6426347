import assert from 'node:assert/strict';
import {callBackEnd, logIn} from './backEnd';
import {findFocusedHeading, pressKey, typeInto} from './keyboard';
import {holdRequests, type Journey, journey, press, pressLast, signIn} from './support';

/** Signs in and creates a virtual card. The sandbox adds some purchases to the card. */
async function createVirtualCard(user: Journey) {
  const {page} = user;
  await signIn(user);
  await page.getByRole('tab', {name: 'Card'}).click();
  await press(page, 'Get my card');
  await press(page, 'Accept contract');
  await page.getByRole('button', {name: 'Settings'}).waitFor();
}

journey('Card: the user finances one purchase, then several with one loan', async user => {
  const {page} = user;
  await createVirtualCard(user);
  const pressContinue = () => pressLast(page, 'Continue');
  const plan = (name: RegExp) => page.getByRole('radio', {name}).first();
  const payment = (number: number) =>
    page.getByText(`Pago ${number}`).or(page.getByText(`Payment ${number}`));

  await press(page, /^Librería El Ahuehuete/);
  await press(page, 'Finance');
  await plan(/6 payments/).click();
  await pressContinue();
  await payment(6).waitFor();
  await pressContinue();
  await page.getByRole('button', {name: 'See plan'}).waitFor();

  await page.getByRole('button', {name: 'Finance', exact: true}).nth(1).click();
  await press(page, 'Select all');
  await pressContinue();
  await plan(/6 payments/)
    .first()
    .click();
  await pressContinue();
  await payment(6).waitFor();

  // If the user changes the plan or the purchases, the requested loan can't be confirmed any more.
  await plan(/4 payments/).click();
  assert.equal(await payment(6).count(), 0);
  await pressContinue();
  await payment(4).waitFor();
  await page.getByRole('checkbox', {name: /Zapatería Trébol/}).click();
  assert.equal(await page.getByRole('radio').count(), 0);
  await pressContinue();
  await plan(/4 payments/).click();
  await pressContinue();
  await payment(4).waitFor();
  await pressContinue();
  await page.getByText('Your purchases were financed!').waitFor();
  await page.getByText('$1,058.50').first().waitFor();
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Settings'}).waitFor();
});

/** Signs in and orders the physical card, using only the keyboard. */
async function orderByKeyboard({page, phone}: Journey) {
  const button = (name: string | RegExp) => page.getByRole('button', {name}).last();
  const field = (name: string | RegExp) => page.getByRole('textbox', {name});
  await pressKey('Enter', button('SIGN IN'));
  await typeInto(field('Enter your phone number'), phone);
  await pressKey('Enter', button('Continue'));
  await typeInto(field('Code'), '12345');
  await pressKey('Enter', button('CONTINUE'));
  await findFocusedHeading(page, 'Enter your personal unlock PIN').waitFor();
  await page.keyboard.type('2580');

  await pressKey('Enter', page.getByRole('tab', {name: 'Card'}));
  await pressKey('Enter', button('Get my card'));
  await pressKey('Enter', button('Accept contract'));
  await pressKey('Enter', page.getByRole('tab', {name: 'PHYSICAL'}));
  await pressKey('Enter', button('Order physical card'));
  await pressKey('Enter', page.getByRole('radio').last());
  await pressKey('Enter', button('Continue'));
  await pressKey('Enter', button('Add address'));
  await typeInto(field(/^Street, number/), 'agaves');
  await pressKey('Enter', button(/^Calle Agaves/));
  await typeInto(field(/^Exterior number/), '12');
  await typeInto(field(/^References/), 'Puerta verde');
  await pressKey('Enter', button('Continue'));
  await pressKey('Enter', button('Confirm'));
  await typeInto(field('Enter your PIN'), '1290');
  await pressKey('Enter', button('Continue'));
  await page.getByText(/^Calle Agaves 12/).waitFor();
  await pressKey('Enter', button('Continue'));
  await findFocusedHeading(page, /your card is on the way/).waitFor();
}

journey(
  'Card: the physical card can be ordered with the keyboard alone, and activated',
  async user => {
    const {page, expectError} = user;
    expectError(/400/);
    const pressContinue = () => pressLast(page, 'Continue');
    const field = (name: string | RegExp) => page.getByRole('textbox', {name});
    await orderByKeyboard(user);
    // Going back skips the order form, so that the card can't be ordered twice.
    await press(page, 'Back');

    await press(page, /On its way/);
    await page.getByText('Tracking number').waitFor();
    await press(page, 'I already have my card');
    await field('Card number').fill('5200123456780000');
    await pressContinue();
    await page.getByRole('alert').waitFor();
    await field('Card number').fill('5200123456789012');
    await pressContinue();

    const openSettings = async () => {
      await page.getByRole('button', {name: /^Card number.*9012/}).waitFor();
      await pressLast(page, 'Settings');
    };
    await openSettings();
    await press(page, 'Card PIN');
    await page.getByText('1290').waitFor();
    await press(page, 'Update PIN');
    await field('Enter your PIN').fill('7351');
    await pressContinue();
    await openSettings();
    await press(page, 'Card PIN');
    await page.getByText('7351').waitFor();
  },
);

/** Creates an active physical card by sending requests to the back end, without using the app. */
async function createPhysicalCard({phone}: Journey) {
  const token = await logIn(`+52${phone}`);
  const send = (method: string, path: string, body?: object) =>
    callBackEnd(method, `use-everywhere/${path}`, {token, body});
  await send('POST', 'account');
  await send('POST', 'virtual-card');
  await send('POST', 'physical-card/order', {
    address: {street: 'Calle Agaves', buildingNumber: '12'},
    potentialNameOnCard: {firstName: 'Ana', lastName: 'Luna'},
    pin: '1290',
  });
  await send('PUT', 'physical-card/activate', {cardNumber: '5200123456789012'});
}

journey(
  'Card: a PIN change that finishes in the background shows a toast, and keeps the current screen',
  async user => {
    const {page} = user;
    await createPhysicalCard(user);
    await signIn(user);
    await page.getByRole('tab', {name: 'Card'}).click();
    await page.getByRole('tab', {name: 'PHYSICAL'}).click();
    await pressLast(page, 'Settings');
    await press(page, 'Update PIN');
    await page.getByRole('textbox', {name: 'Enter your PIN'}).fill('7351');
    const release = await holdRequests(page, '**/physical-card/change-pin');
    await press(page, 'Continue');

    await press(page, 'Back');
    await press(page, 'Back');
    await page.getByRole('tab', {name: 'Home'}).click();
    await press(page, 'Gas');
    await press(page, /^Gas Colibrí/);
    const number = page.getByRole('textbox', {name: 'Account number'});
    await number.fill('12345');
    release();
    await page.getByText('Your card has a new PIN').waitFor();
    await number.press('End');
    await page.keyboard.type('67');
    assert.equal(await number.inputValue(), '1234567');
  },
);

journey('Card: the virtual card can be locked, unlocked and replaced', async user => {
  const {page} = user;
  await createVirtualCard(user);
  const number = page.getByRole('button', {name: /^Card number/}).first();
  const oldNumber = await number.innerText();
  await press(page, 'Settings');
  const lock = page.getByRole('switch', {name: 'Your card is active'});
  await lock.click();
  await page.getByText('Your card is frozen').waitFor();
  await lock.click();
  await page.getByText('Your card is active').waitFor();

  await press(page, 'Request a new card');
  await press(page, 'No');
  await press(page, 'Request a new card');
  await press(page, 'Yes');
  await page.getByRole('tab', {name: 'VIRTUAL'}).waitFor();
  assert.notEqual(await number.innerText(), oldNumber);
});
