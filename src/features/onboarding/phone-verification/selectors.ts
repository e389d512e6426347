import {createSelector} from '@reduxjs/toolkit';
import type {PhoneNumber} from '#/api/types/session';
import type {RootState} from '#/core/state';
import {readPhoneNumber} from '#/localisation/phoneNumber';

/** The typed phone number in the back end's format, or null if there is none. */
export const getMobileVerificationPhoneNumber = createSelector(
  ({mobileVerification}: RootState) => mobileVerification.phoneNumberE164,
  ({mobileVerification}: RootState) => mobileVerification.countryIso2,
  (number, countryIso2): PhoneNumber | null =>
    number && countryIso2 ? {number, countryIso2} : null,
);

/** The typed phone number, formatted for display. The field itself may show a pasted number unformatted. */
export const getPhoneNumberDisplay = ({mobileVerification}: RootState) =>
  readPhoneNumber(mobileVerification.phoneNumberDisplay).display;

export const getVerificationCode = ({mobileVerification}: RootState) =>
  mobileVerification.verificationCode;
export const getCurp = ({mobileVerification}: RootState) => mobileVerification.curp;
export const getCurrentPin = ({mobileVerification}: RootState) => mobileVerification.currentPin;
