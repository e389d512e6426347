import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import {isEditedInside} from '#/components/fields/isEditedInside';
import {setField, setFieldTo} from '#/core/setField';
import {reset} from '#/session/featureActions';
import {createVerificationCode} from '../phone-verification/actions';
import {getCurpARWithIDV, recoverLogin} from '../pin-login/actions';
import * as actions from './actions';
import {supportType} from './supportType';

interface AccountRecoveryState {
  /** The back end's text about how this account can be recovered. */
  description: string | null;
  verificationCode: string | null;
  /** The code from the e-mail with a hyphen in the middle, as the field shows it. */
  displayVerificationCode: string | null;
  isValidCode: boolean;
  supportReason: supportType;
  /** Whether the PIN that the user types at the start of the recovery also signs them in at its end. */
  usingNewFlow: boolean;
  maskedEmail: string | null;
  newEmail: string | null;
  newPin: string | null;
  newPhoneNumber: string | null;
  /** Whether the user verifies their identity to recover the account. */
  useIDVAccountRecovery: boolean;
  /** Whether the user keeps the phone number, and verifies their identity only to replace the PIN. */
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
    .addCase(actions.updateDescriptionAction, setField('description'))
    .addCase(actions.updateEmailVerificationCodeAction, (state, {payload}) => {
      const code = payload.trim().replace('-', '');
      state.verificationCode = code;
      state.displayVerificationCode = isEditedInside(payload, state.displayVerificationCode ?? '')
        ? payload
        : maskText(code);
      state.isValidCode = code.length === CODE_LENGTH;
    })
    .addCase(actions.updateSupportReasonAction, setField('supportReason'))
    .addCase(actions.updateRecoveryFlowAction, setField('usingNewFlow'))
    .addCase(actions.updateAccountRecoveryWithIDVMaskedEmail, setField('maskedEmail'))
    .addCase(actions.updateAccountRecoveryWithIDVNewEmail, setField('newEmail'))
    .addCase(actions.updateAccountRecoveryWithIDVNewPIN, setField('newPin'))
    .addCase(actions.updateAccountRecoveryWithIDVNewPhoneNumber, (state, {payload}) => {
      state.newPhoneNumber = payload.replace(' ', '');
    })
    .addCase(actions.updateIsAccountRecoveryWithIDVAction, setField('useIDVAccountRecovery'))
    .addCase(actions.updateIsIDVPinRecoveryAction, setField('isIDVPinRecovery'))
    .addCase(createVerificationCode, setFieldTo('usingNewFlow', false))
    .addCase(reset, () => initialState)
    // Clear the data of an earlier recovery when another one starts.
    .addMatcher(
      isAnyOf(recoverLogin, getCurpARWithIDV),
      ({supportReason, usingNewFlow}): AccountRecoveryState => ({
        ...initialState,
        supportReason,
        usingNewFlow,
      }),
    );
});
