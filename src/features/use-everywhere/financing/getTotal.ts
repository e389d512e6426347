import type {BatchTransaction} from '#/api/types/useEverywhere';

/** The total of the purchases, in the unit of `amountE5`. */
export const getTotal = (purchases: BatchTransaction[]): number =>
  purchases.reduce((sum, {amount}) => sum + amount.amountE5, 0);
