import type {ReactNode} from 'react';

export const PIN_LENGTH = 4;

/** The properties of every PIN entry. The parent stores the typed digits, and updates them in `onChange`. */
export type PinEntryProps = {
  /** The digits typed so far. */
  pinCode: string;
  onChange: (pinCode: string) => void;
  onPinEntryComplete: (pinCode: string) => void;
  description?: string;
  /** An error message that replaces the description. */
  errorMessage?: string | null;
  disabled?: boolean;
  forgotVisible?: boolean;
  forgotPress?: () => void;
  /** Whether a request is in flight, such as the one that checks the PIN. */
  isLoading?: boolean;
  /** An element below the dots. */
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
