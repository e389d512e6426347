import {NoResponseError} from '#/api/errors';
import * as api from '#/api/payments';
import {requireAnswer} from '#/api/requests';
import type {CardPaymentRequest, PastPayments, PaymentRow} from '#/api/types/payments';
import {call, delay, type SagaGenerator} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {CardReceipt} from '../actions';
import type {Undertaking} from '../under-way/actions';
import type {Kind} from '../under-way/undertake';
import {generateUUID} from './idempotencyKey';
import {isCharged} from './isCharged';

/** How long the back end takes to count a payment that the bank has let through. */
export const COUNTING_MS = 5000;

const readAmountE5 = ({amountValue}: PaymentRow): number =>
  Math.round(Number(amountValue.displayValue.replace(/[^\d.]/g, '')) * 100_000);

/** How many payments by card would have had this key. One more means that it was made. */
const countLike = (key: string, cardUuid: string, {pastPayments}: PastPayments): number =>
  pastPayments.filter(
    payment =>
      payment.paymentMethod &&
      payment.paymentMethod !== 'SPEI' &&
      generateUUID(String(readAmountE5(payment)), cardUuid) === key,
  ).length;

/** What is needed to find a payment again. */
export const getFacts = (
  {cardUuid, idempotencyKey}: CardPaymentRequest,
  past: PastPayments | null,
): Record<string, string> => ({
  cardUuid,
  ...(past && {likeBefore: String(countLike(idempotencyKey, cardUuid, past))}),
});

/** The back end takes a payment for an earlier one with the same key, for some time. */
export const isLikeEarlier = (facts: Record<string, string>) => Number(facts.likeBefore) > 0;

function* isListed({id, facts = {}}: Undertaking): SagaGenerator<boolean> {
  const past = yield* requireAnswer(api.getPastPayments);
  const like = countLike(id, facts.cardUuid ?? '', past);
  if (like > 0 && !facts.likeBefore) {
    // It may be an earlier one.
    throw new NoResponseError();
  }
  return like > Number(facts.likeBefore);
}

/** Payments by card of what is owed, by their key. */
export const repayments: Kind = {
  name: 'repayment',
  *find(undertaking) {
    const {facts = {}} = undertaking;
    const charge = facts.clientSecret ? yield* call(isCharged, facts.clientSecret) : undefined;
    // Its bank may speak of an earlier one.
    if (charge === undefined || (charge === true && isLikeEarlier(facts))) {
      return (yield* call(isListed, undertaking)) || undefined;
    }
    if (charge === true) {
      yield* delay(COUNTING_MS);
    }
    return charge;
  },
  open({amount = '', words}, isMade) {
    if (isMade && words) {
      const receipt = {amount, ...words} as CardReceipt;
      navigate({routeName: 'RepaymentConfirmationV2', params: receipt});
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  madeText: 'repayment_see_receipt',
  unmadeText: 'repayment_pay_otherwise',
  isMadeOnce: true,
};
