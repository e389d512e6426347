import type {BatchTransaction} from '#/api/types/useEverywhere';

/** Returns the total of the purchases in hundred-thousandths of a peso. */
export const getTotal = (purchases: BatchTransaction[]): number =>
  purchases.reduce((sum, {amount}) => sum + amount.amountE5, 0);
