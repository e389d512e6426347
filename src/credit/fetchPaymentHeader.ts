import * as api from '#/api/payments';
import {requireAnswer, requireMembers} from '#/api/requests';
import {put} from '#/core/effects';
import {setPaymentHeader} from './actions';

/** Fetches what is owed and how it can be paid, with the debit cards. */
export function* fetchPaymentHeader() {
  const answer = yield* requireAnswer(api.getMakePaymentDetails);
  yield* put(setPaymentHeader(requireMembers(answer, 'totalDue', 'speiRepaymentDetails')));
}
