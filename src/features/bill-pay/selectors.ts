import type {RootState} from '#/core/state';
import type {BillPaymentState} from './reducer';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Identifies an account with a biller, whatever format the number has. */
export const namePayee = (biller: string, accountNumber: string): string =>
  `${biller} ${accountNumber.replace(/\W/g, '')}`;

/** The account that is being paid. */
export const getPayee = ({accountNumber, selectedBillProduct}: BillPaymentState): string =>
  namePayee(selectedBillProduct?.title ?? '', accountNumber);

/** Whether the user has confirmed the loan. Until there is an outcome, nothing can be changed. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);
