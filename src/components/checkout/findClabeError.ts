import {translate} from '#/localisation/i18n';

export const CLABE_LENGTH = 18;
const WEIGHTS = [3, 7, 1];

/**
 * Whether the last digit is the checksum of the others. This finds typos, which could send money to another
 * account.
 */
function hasValidCheckDigit(clabe: string): boolean {
  const total = [...clabe].reduce(
    (sum, digit, index) => sum + Number(digit) * (WEIGHTS[index % WEIGHTS.length] ?? 0),
    0,
  );
  return total % 10 === 0;
}

/** Returns why the number of a bank account is invalid, or null. */
export function findClabeError(clabe: string): string | null {
  if (!/^\d+$/.test(clabe) || clabe.length !== CLABE_LENGTH) {
    return translate('clabe_incomplete');
  }
  return hasValidCheckDigit(clabe) ? null : translate('clabe_wrong');
}
