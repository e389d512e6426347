import type {Page} from 'playwright-core';
import {drawPhone} from './phones';
import {journey, press, signIn, typePin} from './support';

/** From the notice on home to the thanks. */
async function showIdentity(page: Page, noticeButton: string) {
  await press(page, noticeButton);
  await press(page, 'Accept and continue');
  const service = page.getByRole('dialog', {name: 'Identity verification'}).frameLocator('iframe');
  await service.getByRole('button', {name: 'Take the picture of your INE'}).click();
  await service.getByRole('button', {name: 'Record the video of your face'}).click();
  await page.getByText('We received your information').waitFor();
  await press(page, 'Done');
  await page.getByText('Your loan application is being processed').waitFor();
}

journey(
  'Identity: it is verified from the notice on home, which then disappears',
  async person => {
    await signIn(person);
    await showIdentity(person.page, 'Verify');
    await person.page.getByText('Verify your identity').waitFor({state: 'detached'});
  },
  {phone: drawPhone('19')},
);

journey(
  'Identity: one that was rejected is shown again',
  async person => {
    const {page} = person;
    await signIn(person);
    await showIdentity(page, 'Verify');
    // The answer is there by the time that the person comes back.
    await page.waitForTimeout(5000);
    await page.reload();
    await typePin(page, '2580');
    await page.getByText("We couldn't verify your identity").waitFor();
    await showIdentity(page, 'Try again');
  },
  {phone: drawPhone('20')},
);
