import {readPrice} from '#/localisation/money';

/**
 * An amount of pesos in whole cents: "125000" for "$1,250.00". Text without a number gives "NaN".
 */
export function toCents(pesos: string): string {
  const cents = Number.parseFloat(readPrice(pesos).replace(/[^\d.-]/g, '')) * 100;
  // Half a cent goes away from zero, also below it.
  return String(Math.sign(cents) * Math.round(Math.abs(cents)));
}
