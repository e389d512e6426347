import {normalizeText} from './typedText';

/** An amount in the back end's format. `amountE5` is in hundred-thousandths of a peso: one peso is 100000. */
export type Money = {amountE5: number; currencyCode: string};

/**
 * An amount without its decimal point. `precision` is the number of decimals: 1234 with 2 decimals is 12.34.
 */
type MoneyValue = {amount: number; precision: number; currencyCode: string};

/**
 * Matches an amount with thousands separators, such as "1,234.56" or "1.234,56". The decimal separator has to
 * differ from the thousands separator.
 */
const WITH_SEPARATORS = /^[1-9]\d{0,2}([ .,])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d*)?$/;
const WITHOUT_SEPARATORS = /^(?:\d+\.?\d*|\.\d+|\d+,\d{0,2}|,\d{1,2})$/;
const BEFORE_MIL = /^\d{1,3}(?= ?mil$)/i;
const CURRENCY_MARKS = /\$|\bMXN?\b|\bM\.? ?N\b\.?|\bpesos\b/gi;
/** The limit for amounts in pesos, because `amountE5` would be inexact for much higher ones. */
const MAX_PESOS = 1e10;

/**
 * Converts an amount such as "$1,234.50" to "1234.50". Returns an empty text if the amount is ambiguous or
 * invalid. Reads both "1,234" and "1.234" as thousands, because amounts have at most two decimals.
 */
function readAmount(text: string): string {
  const amount = normalizeText(normalizeText(text).replace(CURRENCY_MARKS, ''));
  const [, separator] = WITH_SEPARATORS.exec(amount) ?? [];
  const [thousands] = BEFORE_MIL.exec(amount) ?? [];
  let pesos = '';
  if (thousands) {
    pesos = `${thousands}000`;
  } else if (separator || WITHOUT_SEPARATORS.test(amount)) {
    pesos = amount.replaceAll(separator ?? '', '').replace(',', '.');
  }
  return Number(pesos) < MAX_PESOS ? pesos : '';
}

/**
 * Matches an ambiguous amount such as "5.000". It could mean five thousand, as in some other countries, or a
 * Mexican "5.00" with one digit too many.
 */
const AMBIGUOUS_POINT = /^\D*[1-9]\d{0,2}\.\d{3}\D*$/;

/**
 * Converts an amount that the user has typed, pasted or dictated to plain decimal text. For example,
 * "1,234.56", "1.234,56 MXN" and "$1 234.56" become "1234.56". Returns an empty text if the amount is
 * ambiguous.
 */
export const readTypedAmount = (text: string): string =>
  AMBIGUOUS_POINT.test(normalizeText(text)) ? '' : readAmount(text);

/** True for a text that can't be read as an amount. False for an empty text. */
export const isUnclearAmount = (text: string): boolean =>
  /[^$\s]/.test(text) && readTypedAmount(text) === '';

const GROUPED_BY_COMMAS = /^\D*[1-9]\d*(?:,\d{3})+$/;

/**
 * Removes the thousands separators from a typed amount such as "1,500". Otherwise, deleting its last digit
 * would leave "1,50", which means one and a half pesos.
 */
export const removeCommas = (typed: string): string =>
  GROUPED_BY_COMMAS.test(typed) ? typed.replaceAll(',', '') : typed;

/**
 * Adds a "$" before an amount while the user types. If the user types a digit before the "$", leaves it
 * there, because moving the digit would misplace the cursor.
 */
export function formatTypedAmount(typed: string): string {
  const text = removeCommas(typed);
  return text.includes('$') ? text.replace(/^\$+/, '$') : `$${text}`;
}

const PRICE = /^\s*([+-]?)(?:\$|MXN?|\s)*([+-]?\.?\d[\d.,]*(?:\s\d{3}(?!\d)[\d.,]*)*)/i;

/** Whether a price is in dollars or euros, for example "US$12" or "12 EUR". */
export const isForeignPrice = (price: string): boolean =>
  /\bUS ?\$|USD|€|EUR(?![a-z])/i.test(price);

/**
 * Converts a price from a shop's page, such as "$1,249.50" or "590.00 MXN", to plain decimal text. Returns
 * plain numbers unchanged, and also texts without a price in pesos.
 */
export function readPrice(price: string): string {
  const text = normalizeText(price);
  const [, sign, amount] = PRICE.exec(text) ?? [];
  return amount === undefined || isForeignPrice(text) || Number.isFinite(Number(text))
    ? text
    : `${sign}${readAmount(amount.replace(/[.,]$/, '')) || amount}`;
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

/** Converts a typed amount to plain text with two decimals. Returns an empty text if it is 0 or ambiguous. */
export function toFixed(text?: string | null): string {
  const amount = Number(readTypedAmount(text ?? ''));
  return amount ? amount.toFixed(2) : '';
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
