import type {ScrapedOrderDetails} from '#/api/types/inStore';
import {toCents} from '../../ott/toCents';

type Items = NonNullable<ScrapedOrderDetails['items']>;

/** A message from a script on a merchant's page. */
type PageMessage =
  | {type: 'ITEMS'; items: Items}
  | {type: 'BUYER'; buyer: ScrapedOrderDetails}
  | {type: 'TOTAL'; price: string}
  | {type: 'NO_TOTAL'; error: string}
  /** The script has filled the one-time card into the page's form. */
  | {type: 'CARD_FILLED_IN'};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const isAmount = (cents: number) => cents > 0 && Number.isSafeInteger(cents);

function readTotal({success, price, error}: Record<string, unknown>): PageMessage {
  const total = String(price ?? '');
  if (success === true && total === '') {
    return {type: 'CARD_FILLED_IN'};
  }
  return success === true && isAmount(Number(toCents(total)))
    ? {type: 'TOTAL', price: total}
    : {type: 'NO_TOTAL', error: String(error || 'Could not fetch error')};
}

/** Parses a message from a merchant's page. Returns undefined if the message is invalid. */
export function readPageMessage(text: string): PageMessage | undefined {
  const message = parse(text);
  if (!isRecord(message)) {
    return undefined;
  }
  if ('items' in message) {
    const {items} = message;
    return Array.isArray(items) && items.every(isRecord) ? {type: 'ITEMS', items} : undefined;
  }
  return 'address' in message ? {type: 'BUYER', buyer: message} : readTotal(message);
}

const ITEM_MEMBERS = ['name', 'price', 'quantity'] as const;
const BUYER_MEMBERS = ['address', 'userIdentifier', 'userName'] as const;

const differsIn = <Thing extends object>(members: readonly (keyof Thing)[], a: Thing, b: Thing) =>
  members.some(member => a[member] !== b[member]);

const haveItemsChanged = (known: ScrapedOrderDetails['items'], items: Items): boolean =>
  known?.length !== items.length ||
  items.some((item, index) => differsIn(ITEM_MEMBERS, item, known[index] ?? {}));

/**
 * Adds a page's message to the details of an order. Returns undefined if the message contains nothing new.
 */
export function addOrderDetails(
  known: ScrapedOrderDetails | null,
  message: Extract<PageMessage, {type: 'ITEMS' | 'BUYER'}>,
): ScrapedOrderDetails | undefined {
  if (message.type === 'ITEMS') {
    const {items} = message;
    return haveItemsChanged(known?.items, items) ? {...known, items} : undefined;
  }
  const {buyer} = message;
  return differsIn(BUYER_MEMBERS, buyer, known ?? {}) ? {...known, ...buyer} : undefined;
}
