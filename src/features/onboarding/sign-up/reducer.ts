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
  /** The request of the location screen is under way. */
  isAwaitingNetworkRequest: boolean;
  requestError: ApiError | null;
  /** The one that was confirmed for this signup. */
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
  /** What the person earns in a month after taxes, in whole pesos; null when not given. */
  income: number | null;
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
  /** The names of the installed packages, separated by ", ". */
  installedApps: string;
  underwritingStatus: LoanApplicationState | null;
  /** Shown on the location screen. */
  errorMessage: string;
  /** The last attempt to locate the device failed since the app isn't allowed to. */
  isLocationRefused: boolean;
  deviceState: DeviceStateReport | null;
  deviceStateLastUpdated: number | null;
  curpDetails: CurpDetails;
  /** "V4", or another that the back end names. */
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
  income: null,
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
  isLocationRefused: false,
  deviceState: null,
  deviceStateLastUpdated: null,
  curpDetails: {},
  flowType: 'V4',
  generatedCurpResponse: null,
};

/** Keeps the e-mail address, which is entered on the same screen that starts a signup. */
const startAfresh = ({flowType, emailAddress, isEmailAddressValid}: Draft<SignupState>) => ({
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
    // Signing in has just returned the status of the application.
    .addCase(reset, state => ({
      ...startAfresh(state),
      underwritingStatus: state.underwritingStatus,
    }))
    // The installed apps are read once, when the start screen opens.
    .addCase(actions.startedSignup, (state, {payload}) => ({
      ...startAfresh(state),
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
      state.curp = readCurp(payload, state.curp);
      state.isValidCurp = state.curp.length === CURP_LENGTH;
    })
    .addCase(actions.updateCurpDetailsPayload, (state, {payload}) => {
      const given = Object.entries(payload).filter(([, value]) => value !== undefined);
      Object.assign(state.curpDetails, Object.fromEntries(given));
    })
    .addCase(actions.getGenerateCurp, setFieldTo('generatedCurpResponse', null))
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
    .addCase(actions.updateLocationRefused, setField('isLocationRefused'))
    .addCase(actions.updateInstalledApps, setField('installedApps'))
    .addCase(setDeviceState, (state, {payload}) => {
      state.deviceState = payload;
      state.deviceStateLastUpdated = Date.now();
    });
});
