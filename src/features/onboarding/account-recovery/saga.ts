import {all, takeEvery} from '#/core/effects';
import * as pinLogin from '../pin-login/actions';
import * as actions from './actions';
import * as identity from './identityRecovery';
import * as phone from './phoneRecovery';
import * as pin from './pinRecovery';

export function* accountRecoverySaga() {
  yield* all([
    takeEvery(pinLogin.recoverLogin, pin.startRecoveryFlow),
    takeEvery(actions.submitEmailVerificationActionPin, pin.authenticateEmailCodePinEntry),
    takeEvery(actions.completedPinEntry, pin.doPinReset),

    takeEvery(pinLogin.getCurpARWithIDV, phone.getCurpExistsForAccountRecoveryWithIDV),
    takeEvery(actions.startPhoneRecovery, phone.startNewPhoneRecoveryFlow),
    takeEvery(actions.submitEmailVerificationAction, phone.authenticateEmailCode),
    takeEvery(actions.createCodeForNewPhone, phone.createVerificationCodeAccountRecovery),
    takeEvery(actions.confirmCodeForNewPhone, phone.verifyCodeAccountRecovery),
    takeEvery(actions.accountRecoveryLogin, phone.submitAccountRecoveryLogin),

    takeEvery(pinLogin.getAccountRecoveryValidTokenAction, identity.getAccountRecoveryValidToken),
    takeEvery(actions.createCodeForNewPhoneV2, identity.createVerificationCodeAccountRecoveryV2),
    takeEvery(actions.confirmCodeForNewPhoneV2, identity.verifyCodeAccountRecoveryV2),
    takeEvery(pinLogin.draftCredentialsAction, identity.draftCredentials),
  ]);
}
