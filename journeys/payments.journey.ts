import {journey, press, signIn} from './support';

journey('Payments: what is due next, for what, and the way back', async person => {
  const {page} = person;
  await signIn(person);
  await page.getByRole('tab', {name: 'Payments'}).click();
  const next = page.getByRole('tabpanel', {name: 'Upcoming payments'}).getByRole('button').first();
  const amount = await next.getByText('$').innerText();
  await page.getByText('Upcoming payment', {exact: true}).waitFor();
  await next.click();

  await page.getByText('This payment includes').waitFor();
  await page.getByText(amount).filter({visible: true}).first().waitFor();
  await press(page, /Electro Mezquite/);
  await page.getByRole('heading', {name: 'Payment schedule'}).waitFor();

  await press(page, 'Back');
  await page.getByText('This payment includes').waitFor();
  await press(page, 'Back');
  await page.getByRole('tab', {name: /^Payments/, selected: true}).waitFor();
  await page.getByRole('tab', {name: 'Past payments'}).click();
  await page
    .getByRole('button', {name: /Paid on/})
    .first()
    .waitFor();
});
