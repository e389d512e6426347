import {isForeignPrice, readPrice} from '#/localisation/money';

/**
 * Converts an amount in pesos to whole cents: "$1,250.00" to "125000". Text without a number, or in another
 * currency, gives "NaN".
 */
export function toCents(pesos: string): string {
  if (isForeignPrice(pesos)) {
    return 'NaN';
  }
  const cents = Number.parseFloat(readPrice(pesos).replace(/[^\d.-]/g, '')) * 100;
  // Half a cent is rounded away from zero, also for negative amounts.
  return String(Math.sign(cents) * Math.round(Math.abs(cents)));
}
