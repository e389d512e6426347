import {journey, press, signIn} from './support';

journey('Home: to the shops nearby, into a category and back', async person => {
  const {page} = person;
  await signIn(person);
  await page.getByRole('heading', {name: 'Paga tus servicios'}).waitFor();
  await page.getByRole('switch').click();
  await page.getByRole('heading', {name: 'Cerca de ti'}).waitFor();
  await page.getByRole('switch').click();
  await press(page, 'Luz');
  await page.getByRole('heading', {name: 'Luz'}).waitFor();
  await press(page, 'Back');
  await page.getByRole('heading', {name: 'Paga tus servicios'}).waitFor();
});

journey('Home: a section that fails at first is asked for again', async person => {
  const {page, refuse, expectError} = person;
  expectError(/500/);
  await refuse('v2/app/home/section/1', 500);
  await signIn(person);
  await page.getByRole('button', {name: 'Luz'}).waitFor();
});
