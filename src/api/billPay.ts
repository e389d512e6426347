import {
  availableBillers,
  billPaymentOptions,
  billPayReminders,
  billsToPay,
  loanOffer,
  newBill,
} from '#/api/blanks';
import {soon, TavuApiClient} from '#/api/client';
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
import {withBlank} from '#/api/fillIn';
import type {
  AvailableBillers,
  Bill,
  BillPayLoanConfirmation,
  BillPayLoanRequest,
  BillPaymentConfirmation,
  BillPaymentOptions,
  BillPaymentRequest,
  BillPayReminderRequest,
  BillPayReminders,
  BillRequest,
  BillsToPay,
} from '#/api/types/billPay';
import type {CreateLoanResponse, LoanConfirmationRequest} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';

export const createBill = (request: BillRequest) =>
  withBlank(newBill, TavuApiClient.post<Bill>(BILLS, request, 'CREATE_BILL_REQUEST', soon));

export const getBillPaymentOptions = (
  billUuid: string,
  {amountE5, currencyCode}: Money,
  quantity: number,
) =>
  withBlank(
    billPaymentOptions,
    TavuApiClient.get<BillPaymentOptions>(
      makeUrlId('bills/payment-options', billUuid),
      {amountE5, currencyCode, quantity},
      'BILL_PAY_DETAILS_DONE_AMOUNT_TAP',
      soon,
    ),
  );

export const createBillPayLoan = (request: BillPayLoanRequest) =>
  withBlank(
    loanOffer,
    TavuApiClient.post<CreateLoanResponse>(
      BILL_PAY_LOAN,
      request,
      'CREATE_BILL_PAY_LOAN_REQUEST',
      soon,
    ),
  );

export const confirmBillPayLoan = (request: LoanConfirmationRequest) =>
  TavuApiClient.put<BillPayLoanConfirmation>(
    BILL_PAY_LOAN,
    request,
    'CONFIRM_BILL_PAY_LOAN_REQUEST',
  );

export const createBillPayment = (request: BillPaymentRequest) =>
  TavuApiClient.post<BillPaymentConfirmation>(BILL_PAYMENT, request, 'CREATE_BILL_PAYMENT_REQUEST');

export const getAvailableBillPayHubBillers = () =>
  withBlank(
    availableBillers,
    TavuApiClient.get<AvailableBillers>(
      GET_AVAILABLE_BPH_BILLERS,
      undefined,
      'GET_AVAILABLE_BPH_BILLERS',
      soon,
    ),
  );

export const saveBillPayReminder = (request: BillPayReminderRequest) =>
  TavuApiClient.post(SAVE_BILL_PAY_HUB_REMINDER, request);

export const getBillPayHubReminders = () =>
  withBlank(
    billPayReminders,
    TavuApiClient.get<BillPayReminders>(
      GET_BILL_PAY_HUB_REMINDERS,
      undefined,
      'GET_BILL_PAY_HUB_REMINDERS',
      soon,
    ),
  );

export const getBillsToPay = () =>
  withBlank(
    billsToPay,
    TavuApiClient.get<BillsToPay>(GET_BILLS_TO_PAY, undefined, 'GET_BILLS_TO_PAY', soon),
  );

export const deleteBillPayReminder = (reminderUuid: string) =>
  TavuApiClient.delete(makeUrlId('bill-pay-hub/biller-products/to-remind', reminderUuid));
