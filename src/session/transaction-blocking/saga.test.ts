import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const ACTIONS_PATH = 'user/transaction-blocking-actions';
const CODE_SCREEN = 'TransactionBlockingActionVerificationCodeScreen';

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('Home');
  backEnd.open();
});

test.each([
  ['a code by text message', {action: 'MOBILE_OTP', cooldownRemaining: 0}, CODE_SCREEN, false],
  ['a wait, even if there is a code too', {action: 'EMAIL_OTP', cooldownRemaining: 9}, null, true],
  ['an action that the app does not know', {action: 'VISIT'}, null, false],
  ['no action', null, null, false],
])(
  'after a blocked loan, the code screen or the cooldown sheet opens if the back end requires it: %s',
  async (_name, action, screen, isWaiting) => {
    if (action) {
      backEnd.responses = {[`${ACTIONS_PATH}/active`]: {body: {uuid: 'it', ...action}}};
    }
    const {dispatch, getState} = createStore();
    dispatch(actions.showTransactionBlockingActionInterstitialScreen());
    await wait();
    expect(appNavigator.opened).toEqual(screen ? [screen] : []);
    expect(getState().transactionBlockingAction.showCooldownSheet).toBe(isWaiting);
  },
);

test('if the user leaves the current screen, the code screen does not open later', async () => {
  const {dispatch, getState} = createStore();
  backEnd.responses = {
    [`${ACTIONS_PATH}/active`]: {body: {uuid: 'it', action: 'MOBILE_OTP'}, delayMs: 10},
    [`${ACTIONS_PATH}/it/code/confirm`]: {delayMs: 1000},
  };
  dispatch(actions.showTransactionBlockingActionInterstitialScreen());
  appNavigator.goTo('Inbox');
  await wait();
  expect(appNavigator.opened).toEqual([]);

  const verification = {transactionBlockingActionUuid: 'it', code: '123456'};
  dispatch(actions.verifyTransactionBlockingActionVerificationCode(verification));
  appNavigator.goTo('BillPayment');
  await wait();
  expect(getState().transactionBlockingAction.loading).toBe(false);
});

test('a wrong code shows an error, and the right code is accepted afterwards', async () => {
  const {dispatch, getState} = createStore();
  const verify = async (code: string) => {
    const verification = {transactionBlockingActionUuid: 'it', code};
    dispatch(actions.verifyTransactionBlockingActionVerificationCode(verification));
    expect(getState().transactionBlockingAction.loading).toBe(true);
    await wait();
    return getState().transactionBlockingAction;
  };

  const path = `${ACTIONS_PATH}/it/code/confirm`;
  backEnd.responses = {[path]: {status: 400, body: {message: 'Ese código no es'}}};
  const refused = {loading: false, errorMessage: 'Ese código no es'};
  expect(await verify('000000')).toMatchObject({...refused, codeVerificationSucceeded: false});
  backEnd.responses = {[path]: {}};
  const accepted = {loading: false, errorMessage: '', codeVerificationSucceeded: true};
  expect(await verify('123456')).toMatchObject(accepted);
  expect(backEnd.requests.at(-1)).toMatchObject({method: 'PUT', path, body: {code: '123456'}});
});

test('if a requested code cannot be sent, the screen shows the error', async () => {
  const {dispatch, getState} = createStore();
  const path = `${ACTIONS_PATH}/it/code/send`;
  backEnd.responses = {[path]: {status: 400, body: {message: 'Espera un minuto'}}};
  dispatch(actions.sendTransactionBlockingActionVerificationCode('it'));
  await wait();
  expect(getState().transactionBlockingAction.errorMessage).toBe('Espera un minuto');
});
