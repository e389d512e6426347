import {NoResponseError} from '#/api/errors';
import {call, delay} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '../pending-operations/operationKinds';
import {charge, SETTLEMENT_MS} from './charge';
import {fetchChargeStatus} from './fetchChargeStatus';

/**
 * Card payments that lower the user's debt. The operation's id is the idempotency key. The status comes from
 * the card-payment service, because the back end may not list a payment until the next day.
 */
export const repayments: OperationKind = {
  name: 'repayment',
  title: 'operation_title_payment',
  *fetchStatus({data}) {
    const {clientSecret = '', createdAfter} = {...data};
    const status = clientSecret
      ? yield* call(fetchChargeStatus, clientSecret, false, Number(createdAfter))
      : undefined;
    if (status === undefined) {
      throw new NoResponseError();
    }
    if (status === true) {
      yield* delay(SETTLEMENT_MS);
    }
    return status;
  },
  getRetry({privateData}) {
    // After a logout, the payment can't be retried: its request was deleted, because it contains the amount.
    const {request} = {...privateData};
    return request
      ? (saveData, firstSentAt) => charge(JSON.parse(request), saveData, firstSentAt)
      : undefined;
  },
  open({amount = '', privateData}, hasSucceeded) {
    if (hasSucceeded && privateData) {
      const {date = '', method = ''} = privateData;
      navigate({routeName: 'RepaymentConfirmationV2', params: {amount, date, method}});
    } else {
      navigate({routeName: 'Repayment'});
    }
  },
  openText: 'loan_none_open_action',
  // After a logout, there is no receipt, because its data was deleted.
  getSucceededText: ({privateData}) =>
    privateData ? 'repayment_see_receipt' : 'loan_none_open_action',
  failedText: 'repayment_pay_otherwise',
  unconfirmedText: 'repayment_may_repeat',
  allowsDuplicate: true,
};
