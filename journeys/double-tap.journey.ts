import {fillInCashForm, journey, press, signIn} from './support';

journey(
  'The second tap of a double tap does not sign a loan that has just appeared',
  async user => {
    const {page} = user;
    await signIn(user);
    await fillInCashForm(page);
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
