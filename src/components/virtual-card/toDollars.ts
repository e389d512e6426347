import {PriceFormatter} from '#/localisation/money';

/** Formats an amount in centavos. Returns "$1,234.50" for "123450", or "$1,235" if `isWhole` is set. */
export function toDollars(centavos: string | number, isWhole = false): string {
  const pesos = Number(centavos) / 100;
  return isWhole ? PriceFormatter.formatWhole(pesos) : PriceFormatter.format(pesos);
}
