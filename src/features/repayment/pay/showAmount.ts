import {amountE5ToDisplayValue, PriceFormatter} from '#/localisation/money';

/** "$1,249.00" */
export const showAmount = (amountE5: number): string =>
  PriceFormatter.format(Number(amountE5ToDisplayValue(amountE5)));
