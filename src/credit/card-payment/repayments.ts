import * as api from '#/api/payments';
import {requireAnswer, requireMembers} from '#/api/requests';
import type {PaymentRow} from '#/api/types/payments';
import {call, delay, type SagaGenerator} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {CardReceipt} from '../actions';
import type {Undertaking} from '../under-way/actions';
import type {Kind} from '../under-way/undertake';
import {isCharged} from './isCharged';

/** How long the back end takes to count a payment that the bank has let through. */
export const COUNTING_MS = 5000;

const readPesos = (amount: string) => Number(amount.replace(/[^\d.]/g, ''));

/** How many payments of the past have a receipt like this. One more means that it was made. */
export const countLike = ({amount, method}: CardReceipt, past: PaymentRow[]): number =>
  past.filter(
    ({amountValue, paymentMethod}) =>
      paymentMethod &&
      method.startsWith(paymentMethod) &&
      readPesos(amountValue.displayValue) === readPesos(amount),
  ).length;

const readReceipt = ({amount = '', facts = {}}: Undertaking): CardReceipt => ({
  date: facts.date ?? '',
  method: facts.method ?? '',
  amount,
});

function* isListed(undertaking: Undertaking): SagaGenerator<boolean> {
  const {pastPayments} = requireMembers(yield* requireAnswer(api.getPastPayments), 'pastPayments');
  return countLike(readReceipt(undertaking), pastPayments) > Number(undertaking.facts?.likeBefore);
}

/** Payments by card of what is owed. */
export const repayments: Kind = {
  name: 'repayment',
  *find(undertaking) {
    const clientSecret = undertaking.facts?.clientSecret;
    if (!clientSecret) {
      return (yield* call(isListed, undertaking)) || undefined;
    }
    const isPaid = yield* call(isCharged, clientSecret);
    if (isPaid) {
      yield* delay(COUNTING_MS);
    }
    return isPaid;
  },
  open(undertaking, isMade) {
    if (isMade) {
      navigate({routeName: 'RepaymentConfirmationV2', params: readReceipt(undertaking)});
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  madeText: 'repayment_see_receipt',
};
