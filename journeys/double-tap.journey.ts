import {fillInCashForm, journey, press, signIn} from './support';

journey(
  'The second tap of a double tap does not sign a loan that has just appeared',
  async user => {
    const {page} = user;
    await signIn(user);
    await fillInCashForm(page);
    // Clicks within the page, in the first frame with the button. On a busy machine, a click from here could
    // arrive after the 700 ms in which the app ignores it.
    const secondTap = page.waitForFunction(() => {
      const button = document.querySelector('button[aria-label^="Confirm"]');
      const {x = 0, y = 0} = button?.getBoundingClientRect() ?? {};
      const target = button && document.elementFromPoint(x + 20, y + 20);
      target?.dispatchEvent(new MouseEvent('click', {bubbles: true}));
      return target;
    });
    await press(page, 'Done');
    await secondTap;
    await press(page, /^Confirm/);
    await page.getByText('Your loan is on its way!').first().waitFor();
  },
);
