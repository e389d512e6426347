import type {PurchaseDetails, ScrapedOrderDetails} from '#/api/types/inStore';
import {adaptAmountStringToWire} from '#/localisation/money';

const LEADING_NUMBER = /^\s*-?\d[\d.,]*/;

function readPrice(price: unknown) {
  const [number] = LEADING_NUMBER.exec(String(price)) ?? [];
  if (number === undefined) {
    throw new TypeError('The price of an item does not begin with a number');
  }
  return adaptAmountStringToWire(number, 'MXN');
}

function readQuantity(quantity: unknown): number | null {
  const count = Number.parseInt(String(quantity), 10);
  return Number.isNaN(count) ? null : count;
}

/** What was read from a merchant's page, in the back end's format. Throws when it can't be read. */
export const toPurchaseDetails = ({items, ...details}: ScrapedOrderDetails): PurchaseDetails => ({
  ...details,
  items: items?.map(item => ({
    ...item,
    price: readPrice(item.price),
    quantity: readQuantity(item.quantity),
  })),
});
