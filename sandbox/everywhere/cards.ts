import {randomInt, randomUUID} from 'node:crypto';
import type {AddressMX} from '../../src/api/types/address';
import type {
  CardShippingInfo,
  MaskedValue,
  UseEverywhereCard,
} from '../../src/api/types/useEverywhere';
import {dayAfter, formatDate} from '../ledger/calendar';
import {nameOf, perUser, type User} from '../users';
import {makeStatements, type Statement} from './purchases';

interface Order {
  name: string;
  pin: string;
  address: AddressMX;
  orderedAt: Date;
  trackingNumber: string;
}

interface CardAccount {
  hasSigned: boolean;
  virtualCard?: UseEverywhereCard;
  physicalCard?: UseEverywhereCard;
  /** The physical card that the user has ordered but not activated yet. */
  order?: Order;
  statements: [current: Statement, past: Statement];
}

export const cardAccountOf = perUser<CardAccount>(() => ({
  hasSigned: false,
  statements: makeStatements(),
}));

const digits = (count: number): string => String(randomInt(10 ** count)).padStart(count, '0');

export const makeUpNumber = (): string => `5200${digits(4)}${digits(4)}${digits(4)}`;

export const groupDigits = (number: string): string => number.replace(/\d{4}(?=\d)/g, '$& ');

const maskDigits = (value: string, shownDigits = 0): MaskedValue => {
  const hidden = value.slice(0, value.length - shownDigits).replace(/\d/g, '•');
  return {mask: hidden + value.slice(hidden.length), value};
};

function linesOf({street, buildingNumber, colony, postalCode, city, state}: AddressMX) {
  return {
    line1: `${street} ${buildingNumber}`,
    line2: colony ?? '',
    line3: `${postalCode} ${city}`,
    line4: state ?? '',
  };
}

export function makeCard(
  user: User,
  number: string,
  details: Partial<UseEverywhereCard> = {},
): UseEverywhereCard {
  const {line1, line2, line3} = linesOf(user.homeAddress);
  return {
    key: randomUUID(),
    cardNumber: maskDigits(groupDigits(number), 4),
    validDate: maskDigits(`12/${String(new Date().getFullYear() + 4).slice(-2)}`),
    cvv2: maskDigits(digits(3)),
    name: nameOf(user),
    isLocked: false,
    isTokenized: false,
    address: {line1, line2, line3},
    ...details,
  };
}

export const makeOrder = (order: Pick<Order, 'name' | 'pin' | 'address'>): Order => ({
  ...order,
  orderedAt: new Date(),
  trackingNumber: `TV${digits(9)}`,
});

const ESTIMATED_DELIVERY_DAYS = 5;
/** How long the delivery of a card takes. */
const DELIVERY_MS = 8000;

export function describeShipping(order: Order): CardShippingInfo {
  const {address, orderedAt, trackingNumber} = order;
  const isDelivered = Date.now() - orderedAt.getTime() > DELIVERY_MS;
  const arrival = isDelivered ? orderedAt : dayAfter(orderedAt, ESTIMATED_DELIVERY_DAYS);
  return {
    action: isDelivered
      ? {type: 'PHYSICAL_CARD_ACTIVATE', label: 'Activar tarjeta'}
      : {type: 'PHYSICAL_CARD_SHIPPING_DETAILS', label: 'Ver entrega'},
    estimatedDeliveryDate: {
      label: isDelivered ? 'Llegó el' : 'Llega el',
      value: formatDate(arrival),
    },
    statusDescription: {value: isDelivered ? 'Activar tarjeta' : 'En camino'},
    address: {label: 'Dirección de envío', value: linesOf(address)},
    trackingNumber: {label: 'Número de guía', value: trackingNumber},
  };
}
