import {journey, press, signIn} from './support';

const GRAPEFRUIT = {css: 'rgb(212, 58, 80)', hex: '#D43A50'};

journey('A new theme changes the colours of the home screen and of the charts', async user => {
  const {page, refuse} = user;
  const background = page.locator(`[style*="${GRAPEFRUIT.css}"]`).filter({visible: true}).first();
  const chart = page.locator(`[stroke="${GRAPEFRUIT.hex}"]`).filter({visible: true}).first();

  await refuse('v2/app/account/credit/projections', 500);
  user.expectError(/500/);
  await signIn(user);
  await press(page, /^Credit available/);
  await page.getByText('Your tavu credit').waitFor();
  await page.getByText('Total credit limit').first().waitFor();
  await press(page, 'Try again');
  await page
    .getByRole('img', {name: /: \$[\d,]+, .*: \$[\d,]+$/})
    .nth(1)
    .waitFor();
  await press(page, 'Back');

  await page.getByRole('tab', {name: 'Account'}).click();
  await press(page, 'Customize your app');
  await press(page, /^Grapefruit/);
  await page.getByRole('button', {name: 'Active Grapefruit', disabled: true}).waitFor();
  await press(page, 'Back');
  await background.waitFor();
  await page.getByRole('tab', {name: 'Home'}).click();
  await background.waitFor();
  await press(page, /^Credit available/);
  await chart.waitFor();
});
