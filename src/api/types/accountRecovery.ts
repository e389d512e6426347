import type {AuthResponse} from '#/api/types/session';

export interface RecoveryStart {
  recoveryFlowInfo: {type: 'EMAIL' | 'SUPPORT'; description: string};
}

export interface PhoneRecoveryRequest {
  /** The user's CURP, in upper case. */
  curp: string;
  pin: string;
}

export interface PhoneRecoveryStart {
  /** The account's current phone number. */
  phone: string;
}

export interface CurpRecoveryResponse extends AuthResponse {
  maskedEmail: string;
}

export interface DraftCredentials {
  newPin: string | null;
  newEmail: string | null;
  newPhoneNumber: string | null;
}
