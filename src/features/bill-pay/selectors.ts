import type {RootState} from '#/core/state';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Whether the person has confirmed the loan, and nothing about it can be changed any more. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);
