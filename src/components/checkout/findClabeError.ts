import {translate} from '#/localisation/i18n';

export const CLABE_LENGTH = 18;
const WEIGHTS = [3, 7, 1];

/** Its last digit follows from the others, so that a mistyped number is nobody else's account. */
function hasRightCheckDigit(clabe: string): boolean {
  const total = [...clabe].reduce(
    (sum, digit, index) => sum + Number(digit) * (WEIGHTS[index % WEIGHTS.length] ?? 0),
    0,
  );
  return total % 10 === 0;
}

/** What is wrong with the number of a bank account. */
export function findClabeError(clabe: string): string | null {
  if (!/^\d+$/.test(clabe) || clabe.length !== CLABE_LENGTH) {
    return translate('clabe_incomplete');
  }
  return hasRightCheckDigit(clabe) ? null : translate('clabe_wrong');
}
