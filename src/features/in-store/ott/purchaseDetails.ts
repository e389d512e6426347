import type {PurchaseDetails, ScrapedOrderDetails} from '#/api/types/inStore';
import {adaptAmountStringToWire} from '#/localisation/money';
import {analytics} from '#/platform/analytics';

/** The whole number at the beginning of a text. */
function readQuantity(quantity: unknown): number | null {
  const number = Number.parseInt(String(quantity), 10);
  return Number.isNaN(number) ? null : number;
}

const readItems = (items: NonNullable<ScrapedOrderDetails['items']>) =>
  items.map(item => ({
    ...item,
    price: adaptAmountStringToWire(String(item.price), 'MXN'),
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
