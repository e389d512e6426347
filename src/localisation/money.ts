import {normalizeText} from './typedText';

/** Money on the wire. One peso is 100000. */
export type Money = {amountE5: number; currencyCode: string};

/** A whole number of minor units (centavos), of which one unit has 10 ** `precision`. */
type MoneyValue = {amount: number; precision: number; currencyCode: string};

/** The groups are set apart by the same sign, and the cents by another. */
const GROUPED = /^[1-9]\d{0,2}([ .,])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d*)?$/;
const UNGROUPED = /^(?:\d+\.?\d*|\.\d+|\d+,\d{0,2}|,\d{1,2})$/;
const THOUSANDS = /^\d{1,3}(?= ?mil$)/i;
const CURRENCY = /\$|\bMXN?\b|\bM\.? ?N\b\.?|\bpesos\b/gi;
/** More pesos than that no amount on the wire can hold. */
const MAX_PESOS = 1e10;

/**
 * Three digits behind a single point or comma are a group: nobody pays tenths of a centavo. Empty where
 * it isn't clear which amount is meant.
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

/** "5.000" is five thousand in some countries, and in Mexico "5.00" with one more digit. */
const POINT_BEFORE_THREE = /^\D*[1-9]\d{0,2}\.\d{3}\D*$/;

/**
 * Converts pesos as people type, paste and dictate them ("1,234.56", "1.234,56 MXN", "$1 234", "12,50",
 * "15 mil") to plain decimal text. Empty where it isn't clear which amount is meant.
 */
export const readTypedAmount = (text: string): string =>
  POINT_BEFORE_THREE.test(normalizeText(text)) ? '' : readAmount(text);

/** Whether something was typed that can't be read as an amount. */
export const isUnclearAmount = (text: string): boolean =>
  /[^$\s]/.test(text) && readTypedAmount(text) === '';

const GROUPED_BY_COMMAS = /^\D*[1-9]\d*(?:,\d{3})+$/;

/**
 * Removes the comma of "1,500" as soon as it is typed. Otherwise deleting the last digit would leave
 * "1,50", which means one peso and a half.
 */
export const removeCommas = (typed: string): string =>
  GROUPED_BY_COMMAS.test(typed) ? typed.replaceAll(',', '') : typed;

/**
 * Returns what a field with a "$" shows while the user types. A digit that was typed before the "$"
 * stays there, because the cursor would not move with it.
 */
export function formatTypedAmount(typed: string): string {
  const text = removeCommas(typed);
  return text.includes('$') ? text.replace(/^\$+/, '$') : `$${text}`;
}

const PRICE = /^\s*([+-]?)(?:\$|MXN?|\s)*([+-]?\.?\d[\d.,]*(?:\s\d{3}(?!\d)[\d.,]*)*)/i;

/**
 * Converts a price as shops write it ("$1,249.50", "590.00 MXN", "MX$590 c/u") to plain decimal text.
 * Text that doesn't begin with an amount of pesos is returned unchanged, and so is a number that a
 * page has calculated, with however many decimals.
 */
export function readPrice(price: string): string {
  const text = normalizeText(price);
  const [, sign, amount] = PRICE.exec(text) ?? [];
  return amount === undefined || Number.isFinite(Number(text))
    ? text
    : `${sign}${readAmount(amount.replace(/[.,]$/, '')) || amount}`;
}

/** Throws when the text is not a number. */
export function adaptAmountStringToWire(text: string, currencyCode: string): Money {
  const money = getMoneyFromString(text, currencyCode);
  return {amountE5: getAmountE5(money), currencyCode: money.currencyCode};
}

/** Throws when the text is not a number. */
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

/** "1234.50" for 123450000. Fractions of a centavo are cut off. */
export function amountE5ToDisplayValue(
  amountE5: number | null | undefined,
  _currencyCode?: string,
): string {
  const centavos = Math.trunc((amountE5 ?? 0) / 1000) || 0;
  return (centavos / 100).toFixed(2);
}

/** Whole currency units, rounded up. */
export function getValueFromAmount({amountE5}: Money): number {
  const fraction = amountE5 % 100000;
  const units = (amountE5 - fraction) / 100000;
  return fraction > 0 ? units + 1 : units;
}

/** The typed amount with two decimals, or the empty text when there is none. */
export function toFixed(text?: string | null): string {
  const amount = Number(readTypedAmount(text ?? ''));
  return amount ? amount.toFixed(2) : '';
}

export const PriceFormatter = {
  /**
   * "$1,234.50" for 1234.5 pesos, and nothing for what is no amount. `Intl` could do it too, but is
   * slow the first time.
   */
  format(pesos: number): string {
    if (!Number.isFinite(pesos)) {
      return '';
    }
    const amount = Math.abs(pesos).toFixed(2);
    return `${pesos < 0 ? '-' : ''}$${amount.replace(/\B(?=(\d{3})+\.)/g, ',')}`;
  },

  /** "$1,235" for 1234.5 pesos. */
  formatWhole: (pesos: number): string => PriceFormatter.format(Math.round(pesos)).slice(0, -3),
};

/** "$1,234.50" for 123450000. */
export const showAmount = (amountE5: number): string =>
  PriceFormatter.format(Number(amountE5ToDisplayValue(amountE5)));
