import type {PurchaseDetails, ScrapedOrderDetails} from '#/api/types/inStore';
import {adaptAmountStringToWire} from '#/localisation/money';
import {analytics} from '#/platform/analytics';

const LEADING_NUMBER = /^\s*-?\d[\d.,]*/;

function readPrice(price: unknown) {
  const [number] = LEADING_NUMBER.exec(String(price)) ?? [];
  if (number === undefined) {
    throw new TypeError('The price of an item does not begin with a number');
  }
  return adaptAmountStringToWire(number, 'MXN');
}

/** The whole number at the beginning of a text. */
function readQuantity(quantity: unknown): number | null {
  const number = Number.parseInt(String(quantity), 10);
  return Number.isNaN(number) ? null : number;
}

const readItems = (items: NonNullable<ScrapedOrderDetails['items']>) =>
  items.map(item => ({
    ...item,
    price: readPrice(item.price),
    quantity: readQuantity(item.quantity),
  }));

/** An order read from a merchant's page, in the back end's format. Null if it can't be read. */
export function readPurchaseDetails(details: ScrapedOrderDetails | null): PurchaseDetails | null {
  try {
    return details && {...details, items: details.items ? readItems(details.items) : undefined};
  } catch {
    analytics.logEvent('error_on_purchase_payload');
    return null;
  }
}
