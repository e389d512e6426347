import type {BillToPay} from '#/api/types/billPay';

const readTime = (date: string | null | undefined, withoutDate: number): number =>
  Date.parse(date ?? '') || withoutDate;

/** What falls due first goes first, and what has no date last. */
export const sortBillsToPayByDueDateComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(a.dueAt, Number.MAX_VALUE) - readTime(b.dueAt, Number.MAX_VALUE);

/** What was paid last goes first, and what has no date last. */
export const sortBillsToPayByPaidAtComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(b.paidAt, 0) - readTime(a.paidAt, 0);
