import {addDays, type DateValue, formatDay, parseDate} from '#/localisation/dateFormatter';

const USUAL_DAYS = 7;
const DAYS_STILL_NEEDED = 3;

const laterOf = (date: Date, other: Date) => (date > other ? date : other);

/** Returns the first and the last day on which a pending order should arrive. Neither is in the past. */
export function getDeliveryWindow(
  orderCreatedAt: DateValue,
  minDeliveryDays?: number,
  maxDeliveryDays?: number,
) {
  const now = new Date();
  const createdAt = parseDate(orderCreatedAt);
  const shortest = minDeliveryDays || USUAL_DAYS;
  const longest = maxDeliveryDays || shortest + USUAL_DAYS;
  return {
    deliveryDateStart: formatDay(laterOf(addDays(createdAt, shortest), now)),
    deliveryDateEnd: formatDay(
      laterOf(addDays(createdAt, longest), addDays(now, DAYS_STILL_NEEDED)),
    ),
  };
}
