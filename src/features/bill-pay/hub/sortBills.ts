import type {BillToPay} from '#/api/types/billPay';

type DateText = string | null | undefined;

/** What has no date goes last. */
function compareDates(a: DateText, b: DateText, compare: (a: number, b: number) => number) {
  const [timeA, timeB] = [Date.parse(a ?? ''), Date.parse(b ?? '')];
  const hasBoth = !Number.isNaN(timeA) && !Number.isNaN(timeB);
  return hasBoth
    ? compare(timeA, timeB)
    : Number(Number.isNaN(timeA)) - Number(Number.isNaN(timeB));
}

/** What falls due first goes first. */
export const sortBillsToPayByDueDateComparator = (a: BillToPay, b: BillToPay): number =>
  compareDates(a.dueAt, b.dueAt, (timeA, timeB) => timeA - timeB);

/** What was paid last goes first. */
export const sortBillsToPayByPaidAtComparator = (a: BillToPay, b: BillToPay): number =>
  compareDates(a.paidAt, b.paidAt, (timeA, timeB) => timeB - timeA);
