import type {RootState} from '#/core/state';
import type {BillPaymentState} from './reducer';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Returns a text that identifies the account that is being paid, regardless of the number's format. */
export const getCurrentPayeeKey = ({
  accountNumber,
  selectedBillProduct,
}: BillPaymentState): string =>
  `${selectedBillProduct?.title ?? ''} ${accountNumber.replace(/\W/g, '')}`;

/** Whether the payment is in flight. The user can't change anything meanwhile. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);
