import {getUnusedPhone} from './phones';
import {enterPhoneAndCode, journey, press, typePin} from './support';

journey(
  'A user on the waitlist can invite a friend and go back',
  async user => {
    const {page} = user;
    await page.context().route('https://wa.me/**', route => route.fulfill({body: 'A chat'}));
    await enterPhoneAndCode(user);
    await typePin(page, '2580');

    await press(page, 'Invite friends');
    await page.getByRole('textbox', {name: 'Name or phone number'}).fill('Bruno');
    await page.getByText('Alejandra Aguilar').waitFor({state: 'hidden'});
    const chat = page.waitForEvent('popup');
    await press(page, 'Invite');
    await (await chat).waitForURL(/wa\.me\/5255\d{8}\?text=/);
    await page.getByRole('button', {name: 'WhatsApp'}).waitFor();

    await page.goBack();
    await page.getByRole('heading', {name: 'Invite your friends and move up'}).waitFor();
    await press(page, 'Invite friends');
    await page.getByRole('button', {name: 'WhatsApp'}).waitFor();
  },
  {phone: getUnusedPhone('67')},
);
