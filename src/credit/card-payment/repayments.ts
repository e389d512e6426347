import {NoResponseError} from '#/api/errors';
import {call, delay} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '../pending-operations/runOperation';
import {charge, SETTLEMENT_MS} from './charge';
import {fetchChargeStatus} from './fetchChargeStatus';

/**
 * Card payments that lower the user's debt. The operation's id is the idempotency key. The status comes from
 * the card-payment service, because the back end may not list a payment until the next day.
 */
export const repayments: OperationKind = {
  name: 'repayment',
  *fetchStatus({facts}) {
    const {clientSecret = '', countsFrom} = {...facts};
    const status = clientSecret
      ? yield* call(fetchChargeStatus, clientSecret, false, Number(countsFrom))
      : undefined;
    if (status === undefined) {
      throw new NoResponseError();
    }
    if (status === true) {
      yield* delay(SETTLEMENT_MS);
    }
    return status;
  },
  getRetry({words}) {
    // After a logout, the payment can't be retried: its request was deleted, because it contains the amount.
    const {request} = {...words};
    return request
      ? (saveFacts, firstAskedAt) => charge(JSON.parse(request), saveFacts, firstAskedAt)
      : undefined;
  },
  open({amount = '', words}, hasSucceeded) {
    if (hasSucceeded && words) {
      const {date = '', method = ''} = words;
      navigate({routeName: 'RepaymentConfirmationV2', params: {amount, date, method}});
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  openSucceededText: 'repayment_see_receipt',
  failedText: 'repayment_pay_otherwise',
  unconfirmedText: 'repayment_may_repeat',
  allowsDuplicate: true,
};
