import {addDays, type DateValue, formatDay, parseDate} from '#/localisation/dateFormatter';

const USUAL_DELIVERY_DAYS = 7;
const MIN_REMAINING_DAYS = 3;

const getLaterDate = (date: Date, other: Date) => (date > other ? date : other);

/** Returns the first and the last day on which an order should arrive, such as "24 dic". Neither is in the past. */
export function getDeliveryWindow(
  orderCreatedAt: DateValue,
  minDeliveryDays?: number,
  maxDeliveryDays?: number,
) {
  const now = new Date();
  const createdAt = parseDate(orderCreatedAt);
  const shortest = minDeliveryDays || USUAL_DELIVERY_DAYS;
  const longest = maxDeliveryDays || shortest + USUAL_DELIVERY_DAYS;
  return {
    deliveryDateStart: formatDay(getLaterDate(addDays(createdAt, shortest), now), 'dayOfMonth'),
    deliveryDateEnd: formatDay(
      getLaterDate(addDays(createdAt, longest), addDays(now, MIN_REMAINING_DAYS)),
      'dayOfMonth',
    ),
  };
}
