import {createVerificationCode} from '../phone-verification/actions';
import {getCurpARWithIDV, recoverLogin} from '../pin-login/actions';
import * as actions from './actions';
import {accountRecoveryReducer} from './reducer';

const initialState = accountRecoveryReducer(undefined, {type: 'any'});
const reduce = (...steps: {type: string}[]) => steps.reduce(accountRecoveryReducer, initialState);

test.each([
  ['ABC', 'ABC', 'ABC', false],
  ['ABC1', 'ABC1', 'ABC-1', false],
  ['ABC-', 'ABC', 'ABC', false],
  ['ABC-123', 'ABC123', 'ABC-123', true],
  ['aBc123', 'aBc123', 'aBc-123', true],
])('typing %s stores the code %s, and the field shows %s', (typed, code, shown, isValid) => {
  expect(reduce(actions.updateEmailVerificationCodeAction(typed))).toMatchObject({
    verificationCode: code,
    displayVerificationCode: shown,
    isValidCode: isValid,
  });
});

test('a new recovery contains no data of an earlier one', () => {
  const earlier = [
    actions.updateRecoveryFlowAction(true),
    actions.updateIsIDVPinRecoveryAction(true),
    actions.updateIsAccountRecoveryWithIDVAction(true),
    actions.updateAccountRecoveryWithIDVNewPIN('7391'),
  ];
  expect(reduce(...earlier, getCurpARWithIDV())).toEqual({...initialState, usingNewFlow: true});
  expect(reduce(...earlier, createVerificationCode(false), recoverLogin())).toEqual(initialState);
});
