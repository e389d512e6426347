export interface OnfidoApplicant {
  sdk_token: string;
}

export interface SocureKey {
  sdkKey: string;
}

/** The result of an identity verification. */
export type IdentityVerificationStatus =
  | 'REJECTED'
  | 'EXPIRED'
  | 'DOCUMENT_MISMATCH_STATUS'
  | 'VERIFIED'
  | 'REVIEW_NEEDED'
  | 'FRAUD_REVIEW';

export interface UserVerificationStatus {
  /** While the verification is pending, this is missing or has a value that isn't listed here. */
  verificationStatus?: IdentityVerificationStatus | null;
}
