import type {RootState} from '#/core/state';
import type {BillPaymentState} from './reducer';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Returns a text that identifies the user's account with a biller, regardless of the number's format. */
export const getPayeeKey = (biller: string, accountNumber: string): string =>
  `${biller} ${accountNumber.replace(/\W/g, '')}`;

/** Returns a text that identifies the account that is being paid. */
export const getCurrentPayeeKey = ({
  accountNumber,
  selectedBillProduct,
}: BillPaymentState): string => getPayeeKey(selectedBillProduct?.title ?? '', accountNumber);

/** Whether the payment is in flight. The user can't change anything meanwhile. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);
