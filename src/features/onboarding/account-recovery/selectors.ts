import type {RootState} from '#/core/state';

export const getNewEmail = ({accountRecovery}: RootState) => accountRecovery.newEmail;
export const getNewPin = ({accountRecovery}: RootState) => accountRecovery.newPin;
export const getNewPhoneNumber = ({accountRecovery}: RootState) => accountRecovery.newPhoneNumber;

export const getEmailVerificationCode = ({accountRecovery}: RootState) =>
  accountRecovery.verificationCode ?? '';

export const getIsNewRecoveryFlow = ({accountRecovery}: RootState) => accountRecovery.usingNewFlow;

/** The PIN typed at the beginning, or the one asked for at the end. */
export const getPinCode = ({accountRecovery, mobileVerification, pinLogin}: RootState) =>
  (accountRecovery.usingNewFlow ? mobileVerification.currentPin : pinLogin.pinCode).trim();

export const arePinCodesValid = ({accountRecoveryPin}: RootState) =>
  accountRecoveryPin.firstPin === accountRecoveryPin.secondPin;

export const getFirstPin = ({accountRecoveryPin}: RootState) => accountRecoveryPin.firstPin;
