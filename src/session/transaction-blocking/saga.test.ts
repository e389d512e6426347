import {createStore} from '#/app/store';
import {navigationRef} from '#/core/navigation';
import * as actions from './actions';

const CODE_SCREEN = 'TransactionBlockingActionVerificationCodeScreen';
const settle = () => new Promise(resolve => setTimeout(resolve, 0));

let status: number;
let body: object;
let asked: string[];
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();

beforeEach(() => {
  asked = [];
  navigate.mockClear();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  global.fetch = jest.fn(async (url: string, {method}: RequestInit) => {
    asked.push(`${method} ${url.replace(/^.*\/api\//, '')}`);
    return {
      status,
      ok: status < 400,
      headers: {get: () => 'application/json'},
      text: async () => JSON.stringify(body),
    };
  }) as never;
});

test.each([
  ['a code by text message', 200, {action: 'MOBILE_OTP', cooldownRemaining: 0}, CODE_SCREEN, false],
  ['a wait, whatever the action', 200, {action: 'EMAIL_OTP', cooldownRemaining: 9}, null, true],
  ['an action that the app does not know', 200, {action: 'VISIT'}, null, false],
  ['no action', 404, {}, null, false],
])('a refused loan with %s', async (_name, answerStatus, answer, screen, isWaiting) => {
  status = answerStatus;
  body = {uuid: 'action', ...answer};
  const {dispatch, getState} = createStore();
  dispatch(actions.showTransactionBlockingActionInterstitialScreen());
  await settle();
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(screen ? [screen] : []);
  expect(getState().transactionBlockingAction.showCooldownSheet).toBe(isWaiting);
});

test('a wrong code tells why, and the right one is accepted', async () => {
  const {dispatch, getState} = createStore();
  const verify = async (code: string) => {
    const verification = {transactionBlockingActionUuid: 'action', code};
    dispatch(actions.verifyTransactionBlockingActionVerificationCode(verification));
    expect(getState().transactionBlockingAction.loading).toBe(true);
    await settle();
    return getState().transactionBlockingAction;
  };

  status = 400;
  body = {message: 'Ese código no es'};
  const refused = {loading: false, errorMessage: 'Ese código no es'};
  expect(await verify('000000')).toMatchObject({...refused, codeVerificationSucceeded: false});
  status = 200;
  const accepted = {loading: false, errorMessage: '', codeVerificationSucceeded: true};
  expect(await verify('123456')).toMatchObject(accepted);
  expect(asked[1]).toBe('PUT user/transaction-blocking-actions/action/code/confirm');
});
