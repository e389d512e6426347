/** Money on the wire. One peso is 100000. */
export type Money = {amountE5: number; currencyCode: string};

/** A whole number of minor units (centavos), of which one unit has 10 ** `precision`. */
type MoneyValue = {amount: number; precision: number; currencyCode: string};

/**
 * Converts an amount as people type it ("1,234.56", "1.234,56", "1 234.56", "12,50") to plain
 * decimal text. Ambiguous text is returned unchanged.
 */
export function readTypedAmount(text: string): string {
  const spacesGroup = /^[+-]?[1-9]\d{0,2}(\s\d{3})+([.,]\d{0,2})?$/.test(text);
  if (spacesGroup) {
    return readTypedAmount(text.replace(/\s/g, ''));
  }
  const commasGroup = /^[+-]?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text);
  if (commasGroup) {
    return text.replaceAll(',', '');
  }
  const pointsGroup = /^[+-]?[1-9]\d{0,2}((\.\d{3})+,\d{0,2}|(\.\d{3}){2,})$/.test(text);
  const commaIsPoint = /^[+-]?\d*,\d{0,2}$/.test(text);
  if (pointsGroup || commaIsPoint) {
    return text.replaceAll('.', '').replace(',', '.');
  }
  return text;
}

const PRICE = /^\s*([+-]?)(?:\$|MXN?|\s)*([+-]?\.?\d[\d.,]*(?:\s\d{3}(?!\d)[\d.,]*)*)/i;

/**
 * Converts a price as shops write it ("$1,249.50", "590.00 MXN", "MX$590 c/u") to plain decimal text.
 * Text that doesn't begin with an amount of pesos is returned unchanged.
 */
export function readPrice(text: string): string {
  const [, sign, amount] = PRICE.exec(text) ?? [];
  return amount === undefined ? text : `${sign}${readTypedAmount(amount.replace(/[.,]$/, ''))}`;
}

/** Throws when the text is not a number. */
export function adaptAmountStringToWire(text: string, currencyCode: string): Money {
  const money = getMoneyFromString(text, currencyCode);
  return {amountE5: getAmountE5(money), currencyCode: money.currencyCode};
}

/** Throws when the text is not a number. */
function getMoneyFromString(text: string, currencyCode: string): MoneyValue {
  const pesos = Number(readTypedAmount(text.trim()));
  const amount = Number(pesos.toFixed(2).replace('.', ''));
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
  const typed = readTypedAmount((text ?? '').replace(/[^\d.,\s].*/s, '').trimEnd());
  const amount = /[,\s]/.test(typed) ? 0 : Number.parseFloat(typed);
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
