import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {identifyInstallation} from './identifyInstallation';

async function startApp() {
  const store = createStore();
  await identifyInstallation(store.dispatch);
  return store;
}

test('the temporary user id stays the same after a restart of the app', async () => {
  backEnd.open();
  backEnd.responses['signup/flow-type'] = {body: {type: 'V5'}};
  const first = await startApp();
  const {temporaryUserUuid} = first.getState().auth;
  expect(temporaryUserUuid).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
  expect(first.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
  await new Promise(resolve => setTimeout(resolve));
  expect(first.getState().signup.flowType).toBe('V5');

  expect((await startApp()).getState().auth.temporaryUserUuid).toBe(temporaryUserUuid);
});
