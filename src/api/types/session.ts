/** A phone number in E.164 form, such as "+525512345678". */
export interface PhoneNumber {
  number: string;
  countryIso2: string;
}

/** The kinds of access that a token gives. Only "API" is a full session. */
export type AuthAction = 'API' | 'LOGIN' | 'SIGNUP' | 'ACCOUNT_RECOVERY' | 'RESET_PIN';

export interface AuthResponse {
  authAction: AuthAction;
  token: string;
}

/** The state of a user's application for credit. */
export type LoanApplicationState =
  | 'CREDIT_CHECK_ACCEPTED_WB'
  | 'CREDIT_CHECK_ACCEPTED'
  | 'CREDIT_CHECKED'
  | 'APPROVED'
  | 'REJECTED'
  | 'ZERO_CREDIT'
  | 'NEEDS_MANUAL_REVIEW'
  | 'APPROVED_BY_MODEL'
  | 'WAITLIST';

export interface LoginResponse extends AuthResponse {
  loanApplicationState?: LoanApplicationState;
}
