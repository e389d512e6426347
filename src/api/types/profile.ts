export interface ProfileInfo {
  displayName: string;
  email: string;
  emailVerified: boolean;
  phoneNumber: string;
}

export interface PinChange {
  oldPin: string;
  newPin: string;
}

export interface PinChangeResponse {
  pinHash: string;
  confirmationMessage?: string | null;
}
