import {complaints, getUsedServices, isDrawn, openRoute, signIn, startApp} from './app';

test('without any outside service, each route opens by its bare name', async () => {
  await startApp();
  await signIn();
  const {loggedInRoutes}: typeof import('#/app/loggedInRoutes') = require('#/app/loggedInRoutes');
  for (const {name} of loggedInRoutes) {
    await openRoute(name);
    // On Android it ends the app when the service isn't set up.
    expect(isDrawn('CardField')).toBe(false);
    await openRoute('Home');
  }
  expect(complaints).toEqual([]);
  expect(getUsedServices()).toEqual([]);
});
