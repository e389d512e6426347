import {createAction} from '@reduxjs/toolkit';
import type {LoanDetails, LoanList} from '#/api/types/loans';
import type {
  CardLink,
  CardPaymentRequest,
  PastPayments,
  PaymentCard,
  PaymentDetails,
  PaymentHeader,
  ThreeDSecureDetails,
  TransactionPage,
  UpcomingPayments,
  UseEverywhereStatement,
} from '#/api/types/payments';
import type {Failure} from '#/core/failure';

/** The records that the payments tab shows. Each has its own request. */
export type PaymentPart =
  'debt' | 'activeLoans' | 'upcomingPayments' | 'pastPayments' | 'cardStatement' | 'paidLoans';

/** Fetches all records of the payments tab. */
export const getLoanPayments = createAction('directLoan/GET_LOAN_PAYMENTS_RESPONSE');
export const getPaymentPart = createAction<PaymentPart>('repayment/GET_PAYMENT_PART');
/** Fetches an upcoming payment and opens its screen. */
export const getUpcomingPayment = createAction<string>('directLoan/GET_UPCOMING_PAYMENT');
/** Refetches an upcoming payment without opening its screen. */
export const updateUpcomingPayment = createAction<string>('directLoan/UPDATE_UPCOMING_PAYMENT');
export const getPastPayment = createAction<string>('directLoan/GET_PAST_PAYMENT');
/** Fetches a loan and opens its screen. */
export const getLoanDetails = createAction<string>('directLoan/GET_LOAN_DETAILS');
/** Refetches the loan that was opened last, without opening its screen. */
export const updateLoanDetails = createAction('directLoan/UPDATE_LOAN_DETAILS');
/** Fetches a statement of the user's Tavu card and opens its screen. */
export const getStatementDetails = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS');
export const getStatementDetailsV2 = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS_V2');
/** Fetches the next page of transactions. No screen lists them yet. */
export const getNextTransactionPage = createAction('transactionHistory/getNextPage');
export const getCards = createAction('repayment/GET_CARDS');
/** Saves a new debit card. The payload is the card-payment service's record of that card. */
export const createCard = createAction<object>('repayment/CREATE_CARD');
export const disablePaymentMethod = createAction<string>('repayment/DISABLE_PAYMENT_METHOD');
export const linkCardToLoan = createAction<CardLink>('repayment/LINK_CARD_TO_LOAN');
export const processPayment = createAction<CardPaymentRequest>('repayment/PROCESS_PAYMENT');
export const threeDSecureSuccess = createAction('repayment/THREE_D_SECURE_SUCCESS');
/** Opens the receipt of a bill that was paid by card. The payload contains the message and the payment code. */
export const threeDSecureBillPaySuccess = createAction<object | undefined>(
  'repayment/THREE_D_SECURE_BILL_PAY_SUCCESS',
);
export const getLoanContractTempUrlAction = createAction<string>(
  'repayment/GET_LOAN_TEMP_CONTRACT_URL',
);

export const setActiveLoans = createAction<LoanList>('repayment/SET_ACTIVE_LOANS');
export const setPaidLoans = createAction<unknown>('repayment/SET_PAID_LOANS');
export const setUpcomingPaymentsResponse = createAction<UpcomingPayments>(
  'repayment/SET_UPCOMING_PAYMENTS_RESPONSE',
);
export const setPastPayments = createAction<PastPayments>('repayment/SET_PAST_PAYMENTS');
export const setPaymentHeader = createAction<PaymentHeader>('repayment/SET_PAYMENT_HEADER');
export const setUseEverywhereStatement = createAction<UseEverywhereStatement | null>(
  'repayment/SET_USE_EVERYWHERE_STATEMENT',
);
export const setLoanDetailsResponse = createAction<LoanDetails>('directLoan/SET_LOAN_DETAILS');
export const setSelectedLoanUuid = createAction<string>('repayment/SET_LOAN_UUID');
export const setUpcomingPaymentResponse = createAction<PaymentDetails>(
  'directLoan/SET_UPCOMING_PAYMENT_RESPONSE',
);
/** Stores which upcoming payment is open. The payload is its key, or null if a past payment is open. */
export const setOpenPayment = createAction<string | null>('repayment/SET_OPEN_PAYMENT');
export const setPastPaymentResponse = createAction<PaymentDetails>(
  'directLoan/SET_PAST_PAYMENT_RESPONSE',
);
export const gotTransactionPage = createAction<TransactionPage>('transactionHistory/gotPage');
export const setCards = createAction<PaymentCard[]>('repayment/SET_CARDS');
/** Sets whether a debit card is being added or linked to a loan. */
export const setIsSavingCard = createAction<boolean>('repayment/SET_IS_SAVING_CARD');
/** Selects the card that pays a bill or repays a cash loan. */
export const setSelectedDebitCard = createAction<PaymentCard | null>(
  'payments/SET_SELECTED_DEBIT_CARD',
);
export const addCard = createAction<PaymentCard>('repayment/ADD_CARD');
export const removeFromPaymentMethods = createAction<string>(
  'repayment/REMOVE_FROM_PAYMENT_METHODS',
);
export const setThreeDSecureDetails = createAction<ThreeDSecureDetails>(
  'repayment/SET_THREE_D_SECURE_DETAILS',
);
export const resetThreeDSecureDetails = createAction('repayment/RESET_THREE_D_SECURE_DETAILS');
export const setLoanContractTempUrl = createAction<string>('repayment/SET_LOAN_TEMP_CONTRACT_URL');
export const setContractFailure = createAction<Failure>('repayment/SET_CONTRACT_FAILURE');
export const startBlockingNetworkRequest = createAction('repayment/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('repayment/NETWORK_REQUEST_FINISH');
/** Shows the error of an action that the user has started. */
export const setErrorMessage = createAction<string>('repayment/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('repayment/CLEAR_ERROR_MESSAGE');

/** The marketplace order that a loan has paid for. */
export interface MarketplaceLoanDetails {
  orderId: string;
  purchasedAt: string;
  productName: string;
  productImageUrl: string;
  storeName: string;
  fulfillmentStatus: string;
  orderStatus: string;
  trackingLink?: string | null;
  fulfilledBy?: string | null;
  estimatedDeliveryDate?: string | null;
  deliveryCode?: string | null;
  deliveredAt?: string | null;
  minDeliveryDays?: number;
  maxDeliveryDays?: number;
}

/** Fetches the marketplace order with this cart id. */
export const getMarketPlaceOrder = createAction<string>('marketplace/GET_ORDER');
export const setMarketplaceLoanDetails = createAction<MarketplaceLoanDetails | null>(
  'marketplace/SET_LOAN_DETAILS',
);
export const setIsFetchingOrder = createAction<boolean>('marketplace/SET_IS_FETCHING_ORDER');
export const resetMarketplaceLoanDetails = createAction('marketplace/RESET_LOAN_DETAILS');
