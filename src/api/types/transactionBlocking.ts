/** A code to enter, or a waiting period, before the user can get another loan. */
export interface ActiveTransactionBlockingAction {
  uuid: string;
  /** How the code is sent. Any other value means that no code is needed. */
  action?: 'EMAIL_OTP' | 'MOBILE_OTP' | null;
  cooldown?: number | null;
  cooldownStartAt?: string | null;
  /** Above 0 while the user has to wait. */
  cooldownRemaining?: number | null;
}
