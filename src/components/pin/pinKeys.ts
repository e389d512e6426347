import type {ReactNode} from 'react';

export const PIN_LENGTH = 4;

/** The digits belong to the caller's slice: every key press asks the caller to change them. */
export type PinEntryProps = {
  /** The digits typed so far. */
  pinCode: string;
  onChange: (pinCode: string) => void;
  onPinEntryComplete: (pinCode: string) => void;
  description?: string;
  /** Shown in place of the description. */
  errorMessage?: string | null;
  disabled?: boolean;
  forgotVisible?: boolean;
  forgotPress?: () => void;
  /** A request, or the check of the PIN, is running. */
  isLoading?: boolean;
  /** Drawn under the dots. */
  children?: ReactNode;
};

type PinKeysProps = Pick<PinEntryProps, 'pinCode' | 'onChange' | 'onPinEntryComplete'>;

export function pressDigit({pinCode, onChange, onPinEntryComplete}: PinKeysProps, digit: string) {
  if (pinCode.length >= PIN_LENGTH) {
    return;
  }
  const longer = pinCode + digit;
  onChange(longer);
  if (longer.length === PIN_LENGTH) {
    onPinEntryComplete(longer);
  }
}
