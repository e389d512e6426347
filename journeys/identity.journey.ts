import type {Page} from 'playwright-core';
import {getUnusedPhone} from './phones';
import {journey, press, signIn, typePin} from './support';

/** Verifies the identity, starting from the notice on home. */
async function verifyIdentity(page: Page, noticeButton: string) {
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
  'Identity: a successful verification removes the notice on home',
  async user => {
    await signIn(user);
    await verifyIdentity(user.page, 'Verify');
    await user.page.getByText('Verify your identity').waitFor({state: 'detached'});
  },
  {phone: getUnusedPhone('19')},
);

journey(
  'Identity: a rejected verification can be repeated',
  async user => {
    const {page} = user;
    await signIn(user);
    await verifyIdentity(page, 'Verify');
    // Wait until the back end has rejected the verification.
    await page.waitForTimeout(5000);
    await page.reload();
    await typePin(page, '2580');
    await page.getByText("We couldn't verify your identity").waitFor();
    await verifyIdentity(page, 'Try again');
  },
  {phone: getUnusedPhone('20')},
);
