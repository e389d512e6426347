import {type Journey, journey, press, returnToApp, signIn} from './support';

/** Signs in, and looks in again when the back end says something else of the account. */
async function signInAndReturn(person: Journey, status: number, body?: object) {
  const {page, refuse, expectError} = person;
  expectError(new RegExp(String(status)));
  await signIn(person);
  await refuse('v2/bootstrap', status, body);
  await returnToApp(page);
}

journey('An update that the back end asks for replaces everything', async person => {
  await signInAndReturn(person, 400, {
    shouldForceUpgrade: true,
    forceUpgradeContent: {message: 'Hay una nueva Tavu', cta: 'Actualizar', updateUri: 'x:'},
  });
  await person.page.getByRole('button', {name: 'Actualizar'}).waitFor();
});

journey('An account over its limit can ask support, or make room for another', async person => {
  await signInAndReturn(person, 400, {exceededLimit: true, message: 'Llegaste a tu límite'});
  await person.page.getByText('Llegaste a tu límite').waitFor();
  await person.page.getByRole('button', {name: 'Support'}).waitFor();
  await press(person.page, 'Log out');
  await person.page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey('An account over its limit can get a higher one for showing who owns it', async person => {
  const {page, refuse} = person;
  const refusal = {exceededLimit: true, canVerifyIdentity: true, message: 'Llegaste a tu límite'};
  await signInAndReturn(person, 400, refusal);
  await press(page, 'Verify identity');
  await page.getByText("What you'll need to verify your identity:").waitFor();

  // The account is still over its limit, but that must not interrupt the user.
  await refuse('v2/bootstrap', 400, refusal);
  await returnToApp(page);
  await press(page, 'Close');
  await page.getByText('Llegaste a tu límite').waitFor();
});

journey('A flagged person can log out and start again', async person => {
  await signInAndReturn(person, 403, {fraud: true, message: 'Revisamos tu cuenta'});
  await person.page.getByText('Revisamos tu cuenta').waitFor();
  await press(person.page, 'Log out');
  await person.page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey(
  'A session that the back end has ended leads back to the start, and says why',
  async person => {
    await signInAndReturn(person, 401, {message: 'You signed in on another phone.'});
    await person.page.getByRole('alertdialog', {name: 'You signed in on another phone.'}).waitFor();
    await press(person.page, 'OK');
    await press(person.page, 'SIGN IN');
  },
);
