import type {RootState} from '#/core/state';
import type {BillPaymentState} from './reducer';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** An account with a biller, by whatever road it was reached. */
export const namePayee = (biller: string, accountNumber: string): string =>
  `${biller} ${accountNumber.replace(/\W/g, '')}`;

/** The one that is being paid. */
export const getPayee = ({accountNumber, selectedBillProduct}: BillPaymentState): string =>
  namePayee(selectedBillProduct?.title ?? '', accountNumber);

/** Whether the person has confirmed the loan, and nothing about it can be changed any more. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);
