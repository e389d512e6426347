import type {PurchaseDetails, ScrapedOrderDetails} from '#/api/types/inStore';
import {adaptAmountStringToWire, readPrice} from '#/localisation/money';
import {analytics} from '#/platform/analytics';

/**
 * Converts an item's price to the back end's format. Throws if the price has no digits, so that a missing
 * price isn't sent as $0.00.
 */
function toPrice(price: unknown) {
  const text = String(price);
  if (!/\d/.test(text)) {
    throw new TypeError('An item has no price');
  }
  return adaptAmountStringToWire(readPrice(text), 'MXN');
}

/** Reads the whole number at the beginning of a text, such as 2 in "2 pieces". */
function readQuantity(quantity: unknown): number | null {
  const number = Number.parseInt(String(quantity), 10);
  return Number.isNaN(number) ? null : number;
}

const readItems = (items: NonNullable<ScrapedOrderDetails['items']>) =>
  items.map(item => ({
    ...item,
    price: toPrice(item.price),
    quantity: readQuantity(item.quantity),
  }));

/**
 * Converts order details from a merchant's page to the back end's format. Returns null if they are invalid.
 */
export function toPurchaseDetails(details: ScrapedOrderDetails | null): PurchaseDetails | null {
  try {
    return details && {...details, items: details.items ? readItems(details.items) : undefined};
  } catch {
    analytics.logEvent('error_on_purchase_payload');
    return null;
  }
}
