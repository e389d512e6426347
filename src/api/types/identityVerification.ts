export interface OnfidoApplicant {
  sdk_token: string;
}

export interface SocureKey {
  sdkKey: string;
}

/** How a verification ended. */
export type IdentityVerificationStatus =
  | 'REJECTED'
  | 'EXPIRED'
  | 'DOCUMENT_MISMATCH_STATUS'
  | 'VERIFIED'
  | 'REVIEW_NEEDED'
  | 'FRAUD_REVIEW';

export interface UserVerificationStatus {
  /** Missing, or a value of no meaning here, while the verification goes on. */
  verificationStatus?: IdentityVerificationStatus | null;
}
