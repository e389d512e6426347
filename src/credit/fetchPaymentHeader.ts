import * as api from '#/api/payments';
import {requireAnswer} from '#/api/requests';
import {put} from '#/core/effects';
import {setPaymentHeader} from './actions';

/** Fetches what is owed and how it can be paid, with the debit cards. */
export function* fetchPaymentHeader() {
  yield* put(setPaymentHeader(yield* requireAnswer(api.getMakePaymentDetails)));
}
