import {NoResponseError} from '#/api/errors';
import {call, delay} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {formatDay} from '#/localisation/dateFormatter';
import type {OperationKind} from '../pending-operations/operations';
import {SETTLEMENT_MS} from './charge';
import {fetchChargeStatus} from './fetchChargeStatus';

/**
 * Card payments that lower the user's debt. The operation's id is the idempotency key. The status comes from
 * the card-payment service, because the back end may not list a payment until the next day.
 */
export const repayments: OperationKind = {
  name: 'repayment',
  *fetchStatus({attempts, startedAt}) {
    const status = yield* call(fetchChargeStatus, attempts, false, startedAt);
    // All attempts have the same idempotency key. So if the latest one has a payment, the earlier ones have made
    // none, unless their requests are still to arrive.
    if (status === 'notFound' && !attempts.at(-1)?.clientSecret) {
      throw new NoResponseError();
    }
    if (status === 'succeeded') {
      yield* delay(SETTLEMENT_MS);
    }
    return status;
  },
  open({amount = '', method = '', startedAt}, hasSucceeded) {
    if (hasSucceeded) {
      const date = formatDay(new Date(startedAt));
      navigate({routeName: 'RepaymentConfirmation', params: {amount, date, method}});
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  succeededText: 'repayment_see_receipt',
  failedText: 'repayment_pay_otherwise',
  unconfirmedText: 'repayment_may_repeat',
  // The next instalment can have the same amount as the one before.
  repeatedText: 'repayment_taken_for_earlier',
  allowsDuplicate: true,
};
