import {PIN_LENGTH} from '#/components/pin/pinKeys';

const RUN_LENGTH = 3;
const DIGITS_UP = '0123456789';
const DIGITS_DOWN = '9876543210';

const isConsecutiveDigits = (digits: string) =>
  DIGITS_UP.includes(digits) || DIGITS_DOWN.includes(digits);

/**
 * Returns whether a PIN is complete and hard to guess. It may neither start nor end with three consecutive
 * digits, such as "123" or "987".
 */
export const isPinValid = (pin: string): boolean =>
  pin.length === PIN_LENGTH &&
  !isConsecutiveDigits(pin.slice(0, RUN_LENGTH)) &&
  !isConsecutiveDigits(pin.slice(-RUN_LENGTH));
