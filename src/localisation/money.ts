import {normalizeText} from './typedText';

/** An amount as the back end sends it. One peso is 100000. */
export type Money = {amountE5: number; currencyCode: string};

/** An amount as a whole number with `precision` implied decimals: 1234 with the precision 2 is 12.34. */
type MoneyValue = {amount: number; precision: number; currencyCode: string};

/**
 * An amount with separators between the thousands, such as "1,234.56". The decimal separator must be another
 * character.
 */
const GROUPED = /^[1-9]\d{0,2}([ .,])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d*)?$/;
const UNGROUPED = /^(?:\d+\.?\d*|\.\d+|\d+,\d{0,2}|,\d{1,2})$/;
const THOUSANDS = /^\d{1,3}(?= ?mil$)/i;
const CURRENCY = /\$|\bMXN?\b|\bM\.? ?N\b\.?|\bpesos\b/gi;
/** Higher amounts would be too large for an `amountE5`. */
const MAX_PESOS = 1e10;

/**
 * Returns an amount as plain decimal text, or an empty text if it is ambiguous. Three digits after a
 * single point or comma are thousands, because there are no tenths of a centavo.
 */
function readAmount(text: string): string {
  const amount = normalizeText(normalizeText(text).replace(CURRENCY, ''));
  const [, sign] = GROUPED.exec(amount) ?? [];
  const [thousands] = THOUSANDS.exec(amount) ?? [];
  let pesos = '';
  if (thousands) {
    pesos = `${thousands}000`;
  } else if (sign || UNGROUPED.test(amount)) {
    pesos = amount.replaceAll(sign ?? '', '').replace(',', '.');
  }
  return Number(pesos) < MAX_PESOS ? pesos : '';
}

/** "5.000" is ambiguous: five thousand in some countries, or a Mexican "5.00" with one digit too many. */
const POINT_BEFORE_THREE = /^\D*[1-9]\d{0,2}\.\d{3}\D*$/;

/**
 * Converts a typed, pasted or dictated amount in pesos ("1,234.56", "1.234,56 MXN", "$1 234", "12,50",
 * "15 mil") to plain decimal text. Returns an empty text if the amount is ambiguous.
 */
export const readTypedAmount = (text: string): string =>
  POINT_BEFORE_THREE.test(normalizeText(text)) ? '' : readAmount(text);

/** Whether the text is neither empty nor an unambiguous amount. */
export const isUnclearAmount = (text: string): boolean =>
  /[^$\s]/.test(text) && readTypedAmount(text) === '';

const GROUPED_BY_COMMAS = /^\D*[1-9]\d*(?:,\d{3})+$/;

/**
 * Removes the comma of "1,500" as soon as the user has typed it. Otherwise, deleting the last digit
 * would leave "1,50", which is one and a half pesos.
 */
export const removeCommas = (typed: string): string =>
  GROUPED_BY_COMMAS.test(typed) ? typed.replaceAll(',', '') : typed;

/**
 * Adds a "$" to an amount while the user types it. Doesn't move a digit typed before the "$", because the
 * cursor wouldn't move with it.
 */
export function formatTypedAmount(typed: string): string {
  const text = removeCommas(typed);
  return text.includes('$') ? text.replace(/^\$+/, '$') : `$${text}`;
}

const PRICE = /^\s*([+-]?)(?:\$|MXN?|\s)*([+-]?\.?\d[\d.,]*(?:\s\d{3}(?!\d)[\d.,]*)*)/i;

/**
 * Converts a price on a shop's page ("$1,249.50", "590.00 MXN", "MX$590 c/u") to plain decimal text.
 * Returns plain numbers unchanged, with any number of decimals, and also texts without a price in pesos.
 */
export function readPrice(price: string): string {
  const text = normalizeText(price);
  const [, sign, amount] = PRICE.exec(text) ?? [];
  return amount === undefined || Number.isFinite(Number(text))
    ? text
    : `${sign}${readAmount(amount.replace(/[.,]$/, '')) || amount}`;
}

/** Converts plain decimal text to the form that the back end expects. Throws if the text isn't a number. */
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

/** Returns "1234.50" for 123450000. Cuts off fractions of a centavo. */
export function amountE5ToDisplayValue(
  amountE5: number | null | undefined,
  _currencyCode?: string,
): string {
  const centavos = Math.trunc((amountE5 ?? 0) / 1000) || 0;
  return (centavos / 100).toFixed(2);
}

/** Returns whole pesos, rounded up. */
export function getValueFromAmount({amountE5}: Money): number {
  const fraction = amountE5 % 100000;
  const units = (amountE5 - fraction) / 100000;
  return fraction > 0 ? units + 1 : units;
}

/** Returns a typed amount with two decimals, or an empty text if it is 0 or ambiguous. */
export function toFixed(text?: string | null): string {
  const amount = Number(readTypedAmount(text ?? ''));
  return amount ? amount.toFixed(2) : '';
}

export const PriceFormatter = {
  /**
   * Returns "$1,234.50" for 1234.5 pesos, and an empty text for `NaN`. Doesn't use `Intl`, because its
   * first use is slow.
   */
  format(pesos: number): string {
    if (!Number.isFinite(pesos)) {
      return '';
    }
    const amount = Math.abs(pesos).toFixed(2);
    return `${pesos < 0 ? '-' : ''}$${amount.replace(/\B(?=(\d{3})+\.)/g, ',')}`;
  },

  /** Returns "$1,235" for 1234.5 pesos. */
  formatWhole: (pesos: number): string => PriceFormatter.format(Math.round(pesos)).slice(0, -3),
};

/** Returns "$1,234.50" for 123450000. */
export const formatAmount = (amountE5: number): string =>
  PriceFormatter.format(Number(amountE5ToDisplayValue(amountE5)));
