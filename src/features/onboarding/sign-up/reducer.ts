import {createReducer, type Draft, type PayloadAction} from '@reduxjs/toolkit';
import type {ApiError} from '#/api/errors';
import type {DeviceStateReport} from '#/api/types/deviceState';
import type {LoanApplicationState, PhoneNumber} from '#/api/types/session';
import type {CurpDetails, GeneratedCurp} from '#/api/types/signup';
import {setField, setFieldTo} from '#/core/setField';
import {CURP_LENGTH, readCurp} from '#/localisation/typedText';
import {
  gotGeolocation,
  reset,
  setDeviceState,
  updateWaitlistDismissed,
} from '#/session/featureActions';
import {isEmailAddress} from '../entry/isEmailAddress';
import {validateEmailSpelling} from '../entry/validateEmailSpelling';
import * as actions from './actions';

export interface SignupState {
  /** Whether a request of the location screen is in flight. */
  isAwaitingNetworkRequest: boolean;
  requestError: ApiError | null;
  /** The phone number that the user has verified for this sign-up. */
  phoneNumber: PhoneNumber | null;
  isApproved: boolean;
  firstName: string;
  accuracy: number | null;
  maternalLastName: string;
  paternalLastName: string;
  areNamesValid: boolean;
  occupation: string;
  emailAddress: string;
  isEmailAddressValid: boolean;
  isInternationalBirthEntity: boolean;
  latitude: number | null;
  longitude: number | null;
  altitude: number | null;
  firstPin: string;
  secondPin: string;
  /** The monthly income after taxes, in whole pesos. */
  income: number;
  waitlistMessage: string | null;
  signupBlockedMessage: string | null;
  curp: string;
  birthCountry: string;
  isValidCurp: boolean;
  dateOfBirth: string;
  birthEntity: string;
  sex: string;
  currentAddressInput: string;
  androidInstallReferrer: string;
  isWaitlistDismissed: boolean;
  /** The package names of the installed apps, separated by ", ". */
  installedApps: string;
  underwritingStatus: LoanApplicationState | null;
  /** The error on the location screen. */
  errorMessage: string;
  deviceState: DeviceStateReport | null;
  deviceStateLastUpdated: number | null;
  curpDetails: CurpDetails;
  /**
   * The version of the sign-up, which determines its steps: "V4", or another one that the back end returns.
   */
  flowType: string;
  generatedCurpResponse: GeneratedCurp | null;
}

declare module '#/core/state' {
  interface RootState {
    signup: SignupState;
  }
}

const initialState: SignupState = {
  isAwaitingNetworkRequest: false,
  requestError: null,
  phoneNumber: null,
  isApproved: false,
  firstName: '',
  accuracy: null,
  maternalLastName: '',
  paternalLastName: '',
  areNamesValid: false,
  occupation: '',
  emailAddress: '',
  isEmailAddressValid: false,
  isInternationalBirthEntity: false,
  latitude: null,
  longitude: null,
  altitude: null,
  firstPin: '',
  secondPin: '',
  income: 0,
  waitlistMessage: null,
  signupBlockedMessage: null,
  curp: '',
  birthCountry: '',
  isValidCurp: false,
  dateOfBirth: '',
  birthEntity: '',
  sex: '',
  currentAddressInput: '',
  androidInstallReferrer: '',
  isWaitlistDismissed: false,
  installedApps: '',
  underwritingStatus: null,
  errorMessage: '',
  deviceState: null,
  deviceStateLastUpdated: null,
  curpDetails: {},
  flowType: 'V4',
  generatedCurpResponse: null,
};

/**
 * Clears everything but the flow type and the e-mail address. The user types that address before the sign-up
 * starts.
 */
const resetSignup = ({flowType, emailAddress, isEmailAddressValid}: Draft<SignupState>) => ({
  ...initialState,
  flowType,
  emailAddress,
  isEmailAddressValid,
});

const updateName =
  (name: 'firstName' | 'paternalLastName' | 'maternalLastName') =>
  (state: Draft<SignupState>, {payload}: PayloadAction<string | undefined>) => {
    if (payload) {
      state[name] = payload;
      state.areNamesValid = state.firstName !== '' && state.paternalLastName !== '';
    }
  };

export const signupReducer = createReducer(initialState, builder => {
  builder
    // Keep the status of the application, because the response to the sign-in has just set it.
    .addCase(reset, state => ({
      ...resetSignup(state),
      underwritingStatus: state.underwritingStatus,
    }))
    // Keep the list of installed apps, because it is only read once, when the start screen opens.
    .addCase(actions.startedSignup, (state, {payload}) => ({
      ...resetSignup(state),
      installedApps: state.installedApps,
      phoneNumber: payload,
    }))
    .addCase(actions.updateUnderwritingStatus, (state, {payload}) => {
      state.underwritingStatus = payload ?? null;
    })
    .addCase(actions.startSignupRequest, setFieldTo('requestError', null))
    .addCase(actions.signupRequestError, (state, {payload}) => ({...state, requestError: payload}))
    .addCase(actions.signupBlockedError, (state, {payload}) => {
      state.signupBlockedMessage = payload.getMessage();
    })
    .addCase(actions.startBlockingNetworkRequestSignup, state => {
      state.isAwaitingNetworkRequest = true;
    })
    .addCase(actions.finishBlockingNetworkRequestSignup, state => {
      state.isAwaitingNetworkRequest = false;
    })
    .addCase(actions.updateFlowType, setField('flowType'))
    .addCase(actions.updateApprovedState, setField('isApproved'))
    .addCase(updateWaitlistDismissed, setFieldTo('isWaitlistDismissed', true))
    .addCase(actions.updateFirstName, updateName('firstName'))
    .addCase(actions.updatePaternalLastName, updateName('paternalLastName'))
    .addCase(actions.updateMaternalLastName, updateName('maternalLastName'))
    .addCase(actions.updateEmailAddress, (state, {payload}) => {
      state.emailAddress = payload;
      state.isEmailAddressValid = isEmailAddress(payload) && validateEmailSpelling(payload);
    })
    .addCase(actions.updateOccupation, setField('occupation'))
    .addCase(actions.updateIncome, setField('income'))
    .addCase(actions.updateBirthCountry, setField('birthCountry'))
    .addCase(actions.updatedFirstPin, setField('firstPin'))
    .addCase(actions.updatedSecondPin, setField('secondPin'))
    .addCase(actions.invalidPinEntry, state => {
      state.firstPin = '';
      state.secondPin = '';
    })
    .addCase(actions.updateCurp, (state, {payload}) => {
      state.curp = readCurp(payload);
      state.isValidCurp = state.curp.length === CURP_LENGTH;
    })
    .addCase(actions.updateCurpDetailsPayload, (state, {payload}) => {
      const changes = Object.entries(payload).filter(
        ([field, value]) =>
          value !== undefined && value !== state.curpDetails[field as keyof CurpDetails],
      );
      if (changes.length > 0) {
        Object.assign(state.curpDetails, Object.fromEntries(changes));
        // The CURP belongs to the previous details.
        state.curp = '';
        state.isValidCurp = false;
      }
    })
    .addCase(actions.updateGeneratedCurpResponse, setField('generatedCurpResponse'))
    .addCase(actions.gotValidateCurpResponse, (state, {payload}) => {
      state.firstName = payload.firstName || state.firstName;
      state.paternalLastName = payload.paternalLastName || state.paternalLastName;
      state.maternalLastName = payload.maternalLastName || state.maternalLastName;
      state.isInternationalBirthEntity = payload.isInternationalBirthEntity;
      state.dateOfBirth = payload.dateOfBirth;
      state.birthEntity = payload.birthEntity;
      state.sex = payload.sex;
    })
    .addCase(gotGeolocation, (state, {payload: {coords}}) => {
      state.latitude = coords.latitude;
      state.longitude = coords.longitude;
      state.altitude = coords.altitude;
      state.accuracy = coords.accuracy;
    })
    .addCase(actions.updateErrorMessage, setField('errorMessage'))
    .addCase(actions.updateInstalledApps, setField('installedApps'))
    .addCase(setDeviceState, (state, {payload}) => {
      state.deviceState = payload;
      state.deviceStateLastUpdated = Date.now();
    });
});
