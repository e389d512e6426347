import {createSelector} from '@reduxjs/toolkit';
import type {PhoneNumber} from '#/api/types/session';
import type {RootState} from '#/core/state';
import {readPhoneNumber} from '#/localisation/phoneNumber';

/** The number that was typed, in the form that the back end takes. */
export const getMobileVerificationPhoneNumber = createSelector(
  ({mobileVerification}: RootState) => mobileVerification.phoneNumberE164,
  ({mobileVerification}: RootState) => mobileVerification.countryIso2,
  (number, countryIso2): PhoneNumber | null =>
    number && countryIso2 ? {number, countryIso2} : null,
);

/** The same as people read it. The field may hold it as it was pasted. */
export const getPhoneNumberDisplay = ({mobileVerification}: RootState) =>
  readPhoneNumber(mobileVerification.phoneNumberDisplay).display;

export const getVerificationCode = ({mobileVerification}: RootState) =>
  mobileVerification.verificationCode;
export const getCurp = ({mobileVerification}: RootState) => mobileVerification.curp;
export const getCurrentPin = ({mobileVerification}: RootState) => mobileVerification.currentPin;
