import type {RootState} from '#/core/state';

export const getNewEmail = ({accountRecovery}: RootState) => accountRecovery.newEmail;
export const getNewPin = ({accountRecovery}: RootState) => accountRecovery.newPin;
export const getNewPhoneNumber = ({accountRecovery}: RootState) => accountRecovery.newPhoneNumber;

export const getEmailVerificationCode = ({accountRecovery}: RootState) =>
  accountRecovery.verificationCode ?? '';

export const getIsNewRecoveryFlow = ({accountRecovery}: RootState) => accountRecovery.usingNewFlow;

/**
 * The PIN that signs the user in after the recovery. They have typed it at the start of the recovery, or else
 * at its end.
 */
export const getPinCode = ({accountRecovery, mobileVerification, pinLogin}: RootState) =>
  (accountRecovery.usingNewFlow ? mobileVerification.currentPin : pinLogin.pinCode).trim();

export const arePinCodesValid = ({accountRecoveryPin}: RootState) =>
  accountRecoveryPin.firstPin === accountRecoveryPin.secondPin;

export const getFirstPin = ({accountRecoveryPin}: RootState) => accountRecoveryPin.firstPin;
