import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  BILL_PAY_LOAN,
  BILL_PAYMENT,
  BILLS,
  GET_AVAILABLE_BPH_BILLERS,
  GET_BILL_PAY_HUB_REMINDERS,
  GET_BILLS_TO_PAY,
  makeUrlId,
  SAVE_BILL_PAY_HUB_REMINDER,
} from '#/api/endpoints';
import {
  availableBillers,
  billPaymentOptions,
  billPayReminders,
  billsToPay,
  loanOffer,
  newBill,
} from '#/api/responseDefaults';
import type {
  BillPayLoanConfirmation,
  BillPayLoanRequest,
  BillPaymentConfirmation,
  BillPaymentRequest,
  BillPayReminderRequest,
  BillRequest,
} from '#/api/types/billPay';
import type {LoanConfirmationRequest} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';

export const createBill = (request: BillRequest) =>
  withDefaults(newBill, shortTimeout.post(BILLS, request, 'CREATE_BILL_REQUEST'));

export const getBillPaymentOptions = (
  billUuid: string,
  {amountE5, currencyCode}: Money,
  quantity: number,
) =>
  withDefaults(
    billPaymentOptions,
    shortTimeout.get(
      makeUrlId('bills/payment-options', billUuid),
      {
        amountE5,
        currencyCode,
        quantity,
      },
      'BILL_PAY_DETAILS_DONE_AMOUNT_TAP',
    ),
  );

export const createBillPayLoan = (request: BillPayLoanRequest) =>
  withDefaults(
    loanOffer,
    shortTimeout.post(BILL_PAY_LOAN, request, 'CREATE_BILL_PAY_LOAN_REQUEST'),
  );

export const confirmBillPayLoan = (request: LoanConfirmationRequest) =>
  TavuApiClient.put<BillPayLoanConfirmation>(
    BILL_PAY_LOAN,
    request,
    'CONFIRM_BILL_PAY_LOAN_REQUEST',
  );

/** Pays a bill without a loan. No screen uses this request yet. */
export const createBillPayment = (request: BillPaymentRequest) =>
  TavuApiClient.post<BillPaymentConfirmation>(BILL_PAYMENT, request, 'CREATE_BILL_PAYMENT_REQUEST');

export const getAvailableBillPayHubBillers = () =>
  withDefaults(
    availableBillers,
    shortTimeout.get(GET_AVAILABLE_BPH_BILLERS, undefined, 'GET_AVAILABLE_BPH_BILLERS'),
  );

export const saveBillPayReminder = (request: BillPayReminderRequest) =>
  TavuApiClient.post(SAVE_BILL_PAY_HUB_REMINDER, request);

export const getBillPayHubReminders = () =>
  withDefaults(
    billPayReminders,
    shortTimeout.get(GET_BILL_PAY_HUB_REMINDERS, undefined, 'GET_BILL_PAY_HUB_REMINDERS'),
  );

export const getBillsToPay = () =>
  withDefaults(billsToPay, shortTimeout.get(GET_BILLS_TO_PAY, undefined, 'GET_BILLS_TO_PAY'));

export const deleteBillPayReminder = (reminderUuid: string) =>
  TavuApiClient.delete(makeUrlId('bill-pay-hub/biller-products/to-remind', reminderUuid));
