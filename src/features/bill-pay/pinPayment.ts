import * as api from '#/api/billPay';
import {requireResponse} from '#/api/requests';
import {call, put, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigateByName} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {bootstrap} from '#/session/bootstrap/actions';
import {carryOut} from '#/session/carryOut';
import {validatePin} from '#/session/pin-lock/saga';
import * as actions from './actions';
import {loadingFlag} from './paymentSteps';
import {getBillPayment} from './selectors';

function* payBill() {
  const {selectedBillAmount: amount, validateBillResponse: bill} = yield* select(getBillPayment);
  if (!bill) {
    throw new InvalidApplicationStateError('No bill set');
  }
  const response = yield* requireResponse(api.createBillPayment, {uuid: bill.uuid, amount});
  yield* put(bootstrap());
  yield* put(actions.gotCreateBillPaymentResponse(response));
  navigateByName('BillPaymentConfirmed');
}

/** Pays a bill without a loan, if the typed PIN is correct. No screen uses this yet. */
export function* payWithPin() {
  const {pinCode} = yield* select(getBillPayment);
  if (!(yield* call(validatePin, pinCode))) {
    yield* put(actions.submitBillPaymentError(translate('pin_entry_incorrect_pin')));
    return;
  }
  if (!(yield* carryOut({loadingFlag}, payBill))) {
    yield* put(actions.submitBillPaymentError(null));
  }
}
