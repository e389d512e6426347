import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import {isEditedInside} from '#/components/fields/isEditedInside';
import {readCode} from '#/localisation/typedText';
import {reset} from '#/session/handover';
import {createVerificationCode} from '../phone-verification/actions';
import {getCurpARWithIDV, recoverLogin} from '../pin-login/actions';
import * as actions from './actions';
import {supportType} from './supportType';

interface AccountRecoveryState {
  /** What the back end says of the way to recover this account. */
  description: string | null;
  /** The code from the e-mail. */
  verificationCode: string | null;
  /** The same code with a hyphen in its middle, as the input shows it. */
  displayVerificationCode: string | null;
  isValidCode: boolean;
  supportReason: supportType;
  /** Started on the phone screen. The PIN typed on the way is then used to sign in at the end. */
  usingNewFlow: boolean;
  maskedEmail: string | null;
  newEmail: string | null;
  newPin: string | null;
  newPhoneNumber: string | null;
  /** The person proves their identity to recover the account. */
  useIDVAccountRecovery: boolean;
  /** As above, but only to recover the PIN: the phone number stays. */
  isIDVPinRecovery: boolean;
}

declare module '#/core/state' {
  interface RootState {
    accountRecovery: AccountRecoveryState;
  }
}

const CODE_LENGTH = 6;
const CHARACTERS_BEFORE_HYPHEN = 3;

const initialState: AccountRecoveryState = {
  description: null,
  verificationCode: null,
  displayVerificationCode: null,
  isValidCode: false,
  supportReason: supportType.GENERIC,
  usingNewFlow: false,
  maskedEmail: null,
  newEmail: null,
  newPin: null,
  newPhoneNumber: null,
  useIDVAccountRecovery: false,
  isIDVPinRecovery: false,
};

const maskText = (code: string) =>
  code.length <= CHARACTERS_BEFORE_HYPHEN
    ? code
    : `${code.slice(0, CHARACTERS_BEFORE_HYPHEN)}-${code.slice(CHARACTERS_BEFORE_HYPHEN)}`;

export const accountRecoveryReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateDescriptionAction, (state, {payload}) => {
      state.description = payload;
    })
    .addCase(actions.updateEmailVerificationCodeAction, (state, {payload}) => {
      const shown = isEditedInside(payload, state.displayVerificationCode ?? '')
        ? payload
        : maskText(readCode(payload, CODE_LENGTH));
      state.displayVerificationCode = shown;
      state.verificationCode = readCode(shown);
      state.isValidCode = state.verificationCode.length === CODE_LENGTH;
    })
    .addCase(actions.updateSupportReasonAction, (state, {payload}) => {
      state.supportReason = payload;
    })
    .addCase(actions.updateRecoveryFlowAction, (state, {payload}) => {
      state.usingNewFlow = payload;
    })
    .addCase(actions.updateAccountRecoveryWithIDVMaskedEmail, (state, {payload}) => {
      state.maskedEmail = payload;
    })
    .addCase(actions.updateAccountRecoveryWithIDVNewEmail, (state, {payload}) => {
      state.newEmail = payload;
    })
    .addCase(actions.updateAccountRecoveryWithIDVNewPIN, (state, {payload}) => {
      state.newPin = payload;
    })
    .addCase(actions.updateAccountRecoveryWithIDVNewPhoneNumber, (state, {payload}) => {
      state.newPhoneNumber = payload.replace(' ', '');
    })
    .addCase(actions.updateIsAccountRecoveryWithIDVAction, (state, {payload}) => {
      state.useIDVAccountRecovery = payload;
    })
    .addCase(actions.updateIsIDVPinRecoveryAction, (state, {payload}) => {
      state.isIDVPinRecovery = payload;
    })
    .addCase(createVerificationCode, state => {
      state.usingNewFlow = false;
    })
    .addCase(reset, () => initialState)
    // A recovery starts without anything from an earlier one.
    .addMatcher(
      isAnyOf(recoverLogin, getCurpARWithIDV),
      ({supportReason, usingNewFlow}): AccountRecoveryState => ({
        ...initialState,
        supportReason,
        usingNewFlow,
      }),
    );
});
