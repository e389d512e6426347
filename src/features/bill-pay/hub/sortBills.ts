import type {BillToPay} from '#/api/types/billPay';

const readTime = (date: string | null | undefined, withoutDate: number): number =>
  Date.parse(date ?? '') || withoutDate;

/** Sorts bills by due date, the earliest first. Bills without a due date come last. */
export const sortBillsToPayByDueDateComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(a.dueAt, Number.MAX_VALUE) - readTime(b.dueAt, Number.MAX_VALUE);

/** Sorts bills by the date of their payment, the latest first. Bills without such a date come last. */
export const sortBillsToPayByPaidAtComparator = (a: BillToPay, b: BillToPay): number =>
  readTime(b.paidAt, 0) - readTime(a.paidAt, 0);
