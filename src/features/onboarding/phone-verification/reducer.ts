import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import type {CountryCode} from 'libphonenumber-js/min';
import {isEditedInside} from '#/components/fields/isEditedInside';
import {setField} from '#/core/setField';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {CURP_LENGTH, readCurp} from '#/localisation/typedText';
import {reset} from '#/session/featureActions';
import * as actions from './actions';

interface MobileVerificationState {
  /** The country of numbers that are typed without a country code. */
  countryIso2: CountryCode;
  phoneNumberDisplay: string;
  phoneNumberE164: string | null;
  isPhoneNumberValid: boolean;
  verificationCode: string;
  isVerificationCodeValid: boolean;
  /** Whether the last code was sent as a text message, and not by WhatsApp. */
  isCodeSentBySms: boolean;
  curp: string;
  isCurpValid: boolean;
  currentPin: string;
  hasStartedPinRecovery: boolean;
}

declare module '#/core/state' {
  interface RootState {
    mobileVerification: MobileVerificationState;
  }
}

const CODE_LENGTH = 5;

const noCode = {verificationCode: '', isVerificationCodeValid: false};

const initialState: MobileVerificationState = {
  countryIso2: 'MX',
  phoneNumberDisplay: '+52 ',
  phoneNumberE164: null,
  isPhoneNumberValid: false,
  ...noCode,
  isCodeSentBySms: false,
  curp: '',
  isCurpValid: false,
  currentPin: '',
  hasStartedPinRecovery: false,
};

function parsePhoneNumber(text: string, shown: string) {
  const {display, number, isValid} = readPhoneNumber(text);
  return {
    phoneNumberDisplay: isEditedInside(text, shown) ? text : display,
    phoneNumberE164: number,
    isPhoneNumberValid: isValid,
  };
}

export const mobileVerificationReducer = createReducer(initialState, builder => {
  builder
    .addCase(reset, () => initialState)
    .addCase(actions.updateCurp, (state, {payload}) => {
      state.curp = readCurp(payload);
      state.isCurpValid = state.curp.length === CURP_LENGTH;
    })
    .addCase(actions.updatePin, setField('currentPin'))
    .addCase(actions.updateVerificationCode, (state, {payload}) => {
      state.verificationCode = payload.trim();
      state.isVerificationCodeValid = state.verificationCode.length === CODE_LENGTH;
    })
    .addCase(actions.sentVerificationCode, setField('isCodeSentBySms'))
    .addCase(actions.updatePinRecoveryStart, setField('hasStartedPinRecovery'))
    .addMatcher(
      isAnyOf(actions.updatePhoneNumber, actions.updatePhoneNumberWhileLoggedIn),
      (state, {payload}) => ({...state, ...parsePhoneNumber(payload, state.phoneNumberDisplay)}),
    )
    .addMatcher(
      isAnyOf(actions.createVerificationCode, actions.completedMobileVerification),
      state => ({...state, ...noCode}),
    );
});
