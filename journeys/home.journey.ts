import assert from 'node:assert/strict';
import {enterPhoneAndCode, findTop, holdRequests, journey, press, signIn, typePin} from './support';

journey('Home: to the shops nearby, into a category and back', async person => {
  const {page} = person;
  await signIn(person);
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
  await page.getByRole('switch').click();
  await page.getByRole('heading', {name: 'Near you'}).waitFor();
  await page.getByRole('switch').click();
  await press(page, 'Power');
  await page.getByRole('heading', {name: 'Power'}).waitFor();
  await press(page, 'Back');
  await page.getByRole('heading', {name: 'Pay your bills'}).waitFor();
});

journey(
  'Home: a shop that is only for people with credit says so',
  async person => {
    const {page} = person;
    await enterPhoneAndCode(person);
    await typePin(page, '2580');
    await press(page, 'Explore Tavu');
    await press(page, 'All shops');
    await page.getByRole('button', {name: 'Bicis Piñón'}).last().click();
    const reason = page.getByText('Bicis Piñón is only available to users with credit');
    await reason.waitFor();
    // It comes down from above the screen to where it can be read.
    await page.waitForFunction(
      element => element && element.getBoundingClientRect().top > 0,
      await reason.elementHandle(),
    );
  },
  {phone: '5512341266'},
);

journey('Home: who comes back from a shop finds home where it was', async person => {
  const {page} = person;
  await signIn(person);
  const heading = page.getByRole('heading', {name: 'Seen lately'});
  await heading.scrollIntoViewIfNeeded();
  const top = await findTop(heading);
  await page.getByRole('button', {name: 'Casa Jacaranda'}).last().click();
  await page.getByRole('heading', {name: 'Casa Jacaranda'}).waitFor();
  await press(page, 'Back');
  assert.equal(await findTop(heading), top);
});

journey('Home: what comes late, or only the second time, moves nothing', async person => {
  const {page, refuse, expectError} = person;
  expectError(/500/);
  await refuse('user/referrals/info/v2', 500);
  const answer = await holdRequests(page, /bill-pay-hub|referrals\/info/);
  await signIn(person);
  const heading = page.getByRole('heading', {name: 'Offers'});
  await heading.scrollIntoViewIfNeeded();
  const top = await findTop(heading);
  answer();
  await page.getByText('2 due').waitFor();
  await page.getByText("We couldn't load your rewards.").waitFor();
  assert.equal(await findTop(heading), top);
  await press(page, 'Try again');
  await page.getByText('Invite and earn $200.00').waitFor();
  assert.equal(await findTop(heading), top);
});

journey('Home: a section that fails at first is asked for again', async person => {
  const {page, refuse, expectError} = person;
  expectError(/500/);
  await refuse('v2/app/home/section/1', 500);
  await signIn(person);
  await page.getByRole('button', {name: 'Power'}).waitFor();
});

journey('Home: a start that fails can be tried again', async person => {
  const {page, refuse, expectError} = person;
  expectError(/500/);
  await refuse('v2/bootstrap', 500);
  await signIn(person);
  await press(page, /try again/);
  await page.getByText('$12,450.00').waitFor();
});
