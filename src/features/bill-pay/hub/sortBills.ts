import type {BillToPay} from '#/api/types/billPay';

const readTime = (date: string | null | undefined, withoutDate: number): number =>
  Date.parse(date ?? '') || withoutDate;

/** Bills that are due first come first, bills without a date last. */
export const sortBillsToPayByDueDateComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(a.dueAt, Number.MAX_VALUE) - readTime(b.dueAt, Number.MAX_VALUE);

/** Bills that were paid last come first, bills without a date last. */
export const sortBillsToPayByPaidAtComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(b.paidAt, 0) - readTime(a.paidAt, 0);
