import {translate} from '#/localisation/i18n';

export const CLABE_LENGTH = 18;
const CHECKSUM_WEIGHTS = [3, 7, 1];

/**
 * Whether the last digit is the correct checksum of the other digits. If it isn't, the user has mistyped the
 * number.
 */
function hasValidCheckDigit(clabe: string): boolean {
  const total = [...clabe].reduce(
    (sum, digit, index) =>
      sum + Number(digit) * (CHECKSUM_WEIGHTS[index % CHECKSUM_WEIGHTS.length] ?? 0),
    0,
  );
  return total % 10 === 0;
}

/** Returns an error message for an invalid CLABE (the number of a bank account), or null for a valid one. */
export function findClabeError(clabe: string): string | null {
  if (!/^\d+$/.test(clabe) || clabe.length !== CLABE_LENGTH) {
    return translate('clabe_incomplete');
  }
  return hasValidCheckDigit(clabe) ? null : translate('clabe_wrong');
}
