import {type DateValue, dateFormatter, readDate} from '#/localisation/dateFormatter';

const USUAL_DAYS = 7;
const DAYS_STILL_NEEDED = 3;

function addDays(date: Date, days: number): Date {
  const later = new Date(date);
  later.setDate(later.getDate() + days);
  return later;
}

const laterOf = (date: Date, other: Date) => (date > other ? date : other);

/** The days between which a pending order should arrive. Never in the past. */
export function getDeliveryWindow(
  orderCreatedAt: DateValue,
  minDeliveryDays?: number,
  maxDeliveryDays?: number,
) {
  const now = new Date();
  const createdAt = readDate(orderCreatedAt);
  const shortest = minDeliveryDays || USUAL_DAYS;
  const longest = maxDeliveryDays || shortest + USUAL_DAYS;
  return {
    deliveryDateStart: dateFormatter(laterOf(addDays(createdAt, shortest), now)),
    deliveryDateEnd: dateFormatter(
      laterOf(addDays(createdAt, longest), addDays(now, DAYS_STILL_NEEDED)),
    ),
  };
}
