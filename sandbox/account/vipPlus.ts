/*
 * Keeps each user's VIP Plus subscription and describes it, along with the offer, for the
 * bootstrap payload. The ending of the phone number decides how a user starts out: with a lapsed
 * subscription, with the offer alone, or with neither. A subscription stores its start and its
 * stage; the expiry date is calculated from the start whenever it is shown. The stage is stored
 * rather than derived from the date, so the two have to be kept in step.
 */
import {randomUUID} from 'node:crypto';
import type {VipPlusContainer, VipPlusDetails} from '../../src/api/types/vipPlus';
import {formatDate} from '../ledger/calendar';
import {perUser, type User} from '../users';

/**
 * Sets the expiry date and also how far back the lapsed subscription starts. The offer's header
 * spells out the 3 months as text, so change both together.
 */
const SUBSCRIPTION_MONTHS = 3;

/**
 * The same object goes to every user who gets the offer. `isOnlyVipPlus` separates what the
 * subscription adds from what VIP members already have.
 */
const offer: VipPlusContainer = {
  title: 'Más que VIP',
  description: 'Compra y retira en efectivo sin comisión.',
  actionLabel: 'Conócelo',
  actionType: 'GO_TO_VIP_PLUS_BENEFITS',
  benefitsContainer: {
    header: 'Suscripción por 3 meses',
    title: 'Todo lo que ya tienes por ser VIP, y más',
    benefits: [
      {title: 'Tiendas exclusivas', isOnlyVipPlus: false},
      {title: 'Atención preferente', isOnlyVipPlus: false},
      {title: 'Tu app a tu gusto', isOnlyVipPlus: false},
      {title: 'Más días para pagar', isOnlyVipPlus: false},
      {title: 'Tarjeta física', isOnlyVipPlus: false},
      {title: 'Compras sin comisión', isOnlyVipPlus: true},
      {title: 'Efectivo sin comisión', isOnlyVipPlus: true},
    ],
    actionLabel: 'Suscribirme',
  },
};

/** The stages of a subscription, with the actions that the user can take in each. */
const stages = {
  renewing: {status: 'Activa', expiry: 'Se renueva el', actions: ['DISABLE_AUTO_RENEW']},
  ending: {status: 'Activa, no se renueva', expiry: 'Termina el', actions: ['ENABLE_AUTO_RENEW']},
  lapsed: {status: 'Vencida', expiry: 'Terminó el', actions: ['CREATE_NEW_SUBSCRIPTION']},
} satisfies Record<string, {status: string; expiry: string; actions: VipPlusDetails['actions']}>;

interface Subscription {
  loanUuid: string;
  startedAt: Date;
  /**
   * A key of `stages`, which supplies the status text, the caption of the expiry date and the
   * possible actions.
   */
  stage: keyof typeof stages;
}

/** Returns the same day some months later, or the last day of that month if it is too short. */
function monthsAfter(date: Date, months: number): Date {
  // Day 0 of a month is the last day of the month before, hence the extra 1. For 30 November plus
  // 3 months, this gives the end of February.
  const lastDay = new Date(date.getFullYear(), date.getMonth() + months + 1, 0);
  const day = Math.min(date.getDate(), lastDay.getDate());
  // Uses the year and month of `lastDay`, which have already rolled over, so negative counts work
  // too. 30 November plus 3 months becomes 28 February, or the 29th in a leap year.
  return new Date(lastDay.getFullYear(), lastDay.getMonth(), day);
}

/**
 * A subscription that began four months ago, like the lapsed one below, therefore expired about a
 * month ago.
 */
export const formatExpiry = ({startedAt}: Subscription): string =>
  formatDate(monthsAfter(startedAt, SUBSCRIPTION_MONTHS));

/** The user's subscription to VIP Plus, and whether the app offers one. */
export const vipPlusOf = perUser<{isOffered: boolean; subscription?: Subscription}>(
  ({firstPhone}) =>
    firstPhone.endsWith('16')
      ? {
          isOffered: true,
          subscription: {
            loanUuid: randomUUID(),
            startedAt: monthsAfter(new Date(), -SUBSCRIPTION_MONTHS - 1),
            stage: 'lapsed',
          },
        }
      : {isOffered: firstPhone.endsWith('14')},
);

function describeSubscription(subscription: Subscription): VipPlusDetails {
  const {status, expiry, actions} = stages[subscription.stage];
  return {
    status: {label: 'Estado', value: status},
    startDate: {label: 'Empezó el', value: formatDate(subscription.startedAt)},
    expiryDate: {label: expiry, value: formatExpiry(subscription)},
    actions,
    loanUuid: subscription.loanUuid,
  };
}

/** Returns the properties of the bootstrap payload about VIP Plus. */
export function describeVipPlus(user: User) {
  // A user can have the offer without a subscription. `vipPlusDetails` is then undefined, whereas
  // a missing offer is null.
  const {isOffered, subscription} = vipPlusOf(user);
  return {
    vipPlusContainer: isOffered ? offer : null,
    vipPlusDetails: subscription && describeSubscription(subscription),
  };
}
