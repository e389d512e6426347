/** An amount in the back end's format. `amountE5` is in hundred-thousandths of a peso: one peso is 100000. */
export type Money = {amountE5: number; currencyCode: string};

/**
 * An amount without its decimal point. `precision` is the number of decimals: 1234 with 2 decimals is 12.34.
 */
type MoneyValue = {amount: number; precision: number; currencyCode: string};

/** The limit for amounts in pesos, because `amountE5` would be inexact for much higher ones. */
const MAX_PESOS = 1e10;

/** Removes the commas or spaces between the thousands: "$1,234.50" and "$1 234.50" become "$1234.50". */
const joinThousands = (text: string): string => text.replace(/(\d)[,\s]+(?=\d{3}(?!\d))/g, '$1');

const PRICE = /^\s*(-?)(?:\$|MXN?|\s)*(-?\d*\.?\d+)/i;

/** Whether a price is in dollars or euros, for example "US$12" or "12 EUR". */
export const isForeignPrice = (price: string): boolean =>
  /\bUS ?\$|USD|€|EUR(?![a-z])/i.test(price);

/**
 * Converts a price from a shop's page, such as "$1,249.50" or "590.00 MXN", to plain decimal text. Returns texts
 * without a price in pesos unchanged.
 */
export function readPrice(price: string): string {
  const [, sign, amount] = PRICE.exec(joinThousands(price)) ?? [];
  return amount === undefined || isForeignPrice(price) ? price : `${sign}${amount}`;
}

/**
 * Converts plain decimal text such as "1234.5" to the back end's format. Throws if the text isn't a number.
 */
export function adaptAmountStringToWire(text: string, currencyCode: string): Money {
  const money = getMoneyFromString(text, currencyCode);
  return {amountE5: getAmountE5(money), currencyCode: money.currencyCode};
}

function getMoneyFromString(text: string, currencyCode: string): MoneyValue {
  const amount = Number(Number(text).toFixed(2).replace('.', ''));
  if (!Number.isSafeInteger(amount)) {
    throw new TypeError('Invalid argument: the amount is not a number');
  }
  return {amount, precision: 2, currencyCode};
}

function getAmountE5({amount, precision}: MoneyValue): number {
  return amount * 10 ** (5 - precision);
}

/**
 * Converts an amount in hundred-thousandths of a peso to plain decimal text: 123450000 becomes "1234.50".
 * Cuts off fractions of a centavo.
 */
export function amountE5ToDisplayValue(
  amountE5: number | null | undefined,
  _currencyCode?: string,
): string {
  const centavos = Math.trunc((amountE5 ?? 0) / 1000) || 0;
  return (centavos / 100).toFixed(2);
}

/** Returns the amount in whole pesos, rounded up. */
export function getValueFromAmount({amountE5}: Money): number {
  const fraction = amountE5 % 100000;
  const units = (amountE5 - fraction) / 100000;
  return fraction > 0 ? units + 1 : units;
}

/** Converts a typed amount such as "$1,234.5" to "1234.50". Returns an empty text if there is no amount above 0. */
export function toFixed(text?: string | null): string {
  const amount = Number.parseFloat(joinThousands(text ?? '').replace('$', ''));
  return amount > 0 && amount < MAX_PESOS ? amount.toFixed(2) : '';
}

export const PriceFormatter = {
  /**
   * Formats an amount in pesos: 1234.5 becomes "$1,234.50". Returns an empty text for `NaN`. Doesn't use
   * `Intl`, because its first use is slow.
   */
  format(pesos: number): string {
    if (!Number.isFinite(pesos)) {
      return '';
    }
    const amount = Math.abs(pesos).toFixed(2);
    return `${pesos < 0 ? '-' : ''}$${amount.replace(/\B(?=(\d{3})+\.)/g, ',')}`;
  },

  /** Formats an amount in whole pesos: 1234.5 becomes "$1,235". */
  formatWhole: (pesos: number): string => PriceFormatter.format(Math.round(pesos)).slice(0, -3),
};

/** Formats an amount in hundred-thousandths of a peso: 123450000 becomes "$1,234.50". */
export const formatAmount = (amountE5: number): string =>
  PriceFormatter.format(Number(amountE5ToDisplayValue(amountE5)));
