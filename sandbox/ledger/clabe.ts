import type {User} from '../users';

const WEIGHTS = [3, 7, 1];

/** Calculates the check digit of a CLABE from its other 17 digits. */
function checkDigitOf(digits: string): number {
  const weighted = [...digits].map(
    (digit, index) => (Number(digit) * (WEIGHTS[index % WEIGHTS.length] ?? 0)) % 10,
  );
  return (10 - (weighted.reduce((total, digit) => total + digit, 0) % 10)) % 10;
}

export const isClabe = (text: unknown): boolean =>
  typeof text === 'string' &&
  /^\d{18}$/.test(text) &&
  checkDigitOf(text.slice(0, -1)) === Number(text.slice(-1));

function makeClabe(bank: string, {firstPhone}: User): string {
  const digits = `${bank}${firstPhone.slice(-10)}`;
  return `${digits}${checkDigitOf(digits)}`;
}

/** The CLABE to which the user transfers payments to Tavu. */
export const clabeOf = (user: User): string => makeClabe('6461801', user);

/** The CLABE of the user's own account at another bank. */
export const ownClabeOf = (user: User): string => makeClabe('0121801', user);
