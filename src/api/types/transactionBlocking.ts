/** A step that the user has to take before the next loan: entering a code, or waiting. */
export interface ActiveTransactionBlockingAction {
  uuid: string;
  /** How the back end sends the code. With any other value, no code is needed. */
  action?: 'EMAIL_OTP' | 'MOBILE_OTP' | null;
  cooldown?: number | null;
  cooldownStartAt?: string | null;
  /** The remaining waiting time. 0 if the user doesn't have to wait. */
  cooldownRemaining?: number | null;
}
