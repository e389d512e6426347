import {PIN_LENGTH} from '#/components/pin/pinKeys';

const RUN_LENGTH = 3;
const DIGITS_UP = '0123456789';
const DIGITS_DOWN = '9876543210';

const isConsecutiveDigits = (digits: string) =>
  DIGITS_UP.includes(digits) || DIGITS_DOWN.includes(digits);

/** Whether a PIN is complete, and neither starts nor ends with three consecutive digits. */
export const isPinValid = (pin: string): boolean =>
  pin.length === PIN_LENGTH &&
  !isConsecutiveDigits(pin.slice(0, RUN_LENGTH)) &&
  !isConsecutiveDigits(pin.slice(-RUN_LENGTH));
