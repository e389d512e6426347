import {NoResponseError} from '#/api/errors';
import {call, delay} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {OperationKind} from '../pending-operations/runOperation';
import {COUNTING_MS, charge} from './charge';
import {fetchChargeStatus} from './fetchChargeStatus';

/**
 * Payments by card of what is owed, by their key. Their bank tells whether they were made: the lists of
 * the back end may take until the next day.
 */
export const repayments: OperationKind = {
  name: 'repayment',
  *fetchStatus({facts}) {
    const {clientSecret = '', countsFrom} = {...facts};
    const finding = clientSecret
      ? yield* call(fetchChargeStatus, clientSecret, false, Number(countsFrom))
      : undefined;
    if (finding === undefined) {
      throw new NoResponseError();
    }
    if (finding === true) {
      yield* delay(COUNTING_MS);
    }
    return finding;
  },
  getRetry({words}) {
    // After a logout nobody knows any more how much it was.
    const {request} = {...words};
    return request ? (...asked) => charge(JSON.parse(request), ...asked) : undefined;
  },
  open({amount = '', words}, isMade) {
    if (isMade && words) {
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
