import {journey, press, signIn} from './support';

journey(
  'The second tap of a double tap does not sign a loan that has just appeared',
  async user => {
    const {page} = user;
    await signIn(user);
    await press(page, 'Withdraw');
    await page.getByRole('radio', {name: '$2,000.00'}).click();
    await page.getByRole('radio', {name: /^4 installments/}).click();
    await page.getByRole('textbox', {name: 'CLABE'}).fill('646180155123400101');
    await press(page, 'Done');
    const confirm = page.getByRole('button', {name: /^Confirm/});
    await confirm.waitFor();
    const {x = 0, y = 0} = (await confirm.boundingBox()) ?? {};
    // Unlike `confirm.click()`, this doesn't wait until the button can be pressed.
    await page.mouse.click(x + 20, y + 20);
    await confirm.click();
    await page.getByText('Your loan is on its way!').first().waitFor();
  },
);
