import type {ReactNode} from 'react';

export const PIN_LENGTH = 4;

/** The caller stores the digits, and changes them in `onChange`. */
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
  /** Whether the PIN is being checked, or another request is in flight. */
  isLoading?: boolean;
  /** Shown below the dots. */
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
