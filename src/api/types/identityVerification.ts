export interface OnfidoApplicant {
  sdk_token: string;
}

export interface SocureKey {
  sdkKey: string;
}

/** The result of a verification. */
export type IdentityVerificationStatus =
  | 'REJECTED'
  | 'EXPIRED'
  | 'DOCUMENT_MISMATCH_STATUS'
  | 'VERIFIED'
  | 'REVIEW_NEEDED'
  | 'FRAUD_REVIEW';

export interface UserVerificationStatus {
  /** Missing, or any other value, while the verification is pending. */
  verificationStatus?: IdentityVerificationStatus | null;
}
