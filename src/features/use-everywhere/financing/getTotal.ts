import type {BatchTransaction} from '#/api/types/useEverywhere';

/** What the purchases come to, as `amountE5`. */
export const getTotal = (purchases: BatchTransaction[]): number =>
  purchases.reduce((sum, {amount}) => sum + amount.amountE5, 0);
