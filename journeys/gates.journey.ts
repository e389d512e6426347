import {type Journey, journey, press, returnToApp, signIn} from './support';

/** Signs in and returns to the app, which then sends a bootstrap request that the back end rejects. */
async function signInAndReturn(user: Journey, status: number, body?: object) {
  const {page, refuse, expectError} = user;
  expectError(new RegExp(String(status)));
  await signIn(user);
  // The first bootstrap payload adds this tab. While its request is in flight, the app doesn't send another.
  await page.getByRole('tab', {name: 'Card'}).waitFor();
  await refuse('v2/bootstrap', status, body);
  await returnToApp(page);
}

journey('A required update replaces all screens', async user => {
  await signInAndReturn(user, 400, {
    shouldForceUpgrade: true,
    forceUpgradeContent: {message: 'Hay una nueva Tavu', cta: 'Actualizar', updateUri: 'x:'},
  });
  await user.page.getByRole('button', {name: 'Actualizar'}).waitFor();
});

journey('A user over the limit can contact support or log out', async user => {
  await signInAndReturn(user, 400, {exceededLimit: true, message: 'Llegaste a tu límite'});
  await user.page.getByText('Llegaste a tu límite').waitFor();
  await user.page.getByRole('button', {name: 'Support'}).waitFor();
  await press(user.page, 'Log out');
  await user.page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey(
  'A refetch does not interrupt the identity verification of a user over the limit',
  async user => {
    const {page, refuse} = user;
    const refusal = {exceededLimit: true, canVerifyIdentity: true, message: 'Llegaste a tu límite'};
    await signInAndReturn(user, 400, refusal);
    await press(page, 'Verify identity');
    await page.getByText("What you'll need to verify your identity:").waitFor();

    // A refetch reports again that the user is over the limit, but must not interrupt the verification.
    await refuse('v2/bootstrap', 400, refusal);
    await returnToApp(page);
    await press(page, 'Close');
    await page.getByText('Llegaste a tu límite').waitFor();
  },
);

journey('A user flagged for fraud can log out', async user => {
  await signInAndReturn(user, 403, {fraud: true, message: 'Revisamos tu cuenta'});
  await user.page.getByText('Revisamos tu cuenta').waitFor();
  await press(user.page, 'Log out');
  await user.page.getByRole('button', {name: 'SIGN IN'}).waitFor();
});

journey(
  'A session that the back end has ended leads to the first screen, and an alert says why',
  async user => {
    await signInAndReturn(user, 401, {message: 'You signed in on another phone.'});
    await user.page.getByRole('alertdialog', {name: 'You signed in on another phone.'}).waitFor();
    await press(user.page, 'OK');
    await press(user.page, 'SIGN IN');
  },
);
