import type {RootState} from '#/core/state';

export const getNewEmail = ({accountRecovery}: RootState) => accountRecovery.newEmail;
export const getNewPin = ({accountRecovery}: RootState) => accountRecovery.newPin;
export const getNewPhoneNumber = ({accountRecovery}: RootState) => accountRecovery.newPhoneNumber;
