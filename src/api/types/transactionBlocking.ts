/** What a person must do, or wait for, before another loan is granted. */
export interface ActiveTransactionBlockingAction {
  uuid: string;
  /** Where the code is sent. Any other value means that no code is needed. */
  action?: 'EMAIL_OTP' | 'MOBILE_OTP' | null;
  cooldown?: number | null;
  cooldownStartAt?: string | null;
  /** Above 0 while there is nothing to do but to wait. */
  cooldownRemaining?: number | null;
}
