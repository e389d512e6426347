import {createAction} from '@reduxjs/toolkit';
import type {Failure} from '#/api/requests';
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

/** What the receipt of a payment by card shows. */
export interface CardReceipt {
  date: string;
  method: string;
  amount: string;
}

/** What the payment that is due next consists of. */
export interface NextPayment {
  key: string;
  details: PaymentDetails;
}

/** What the payments tab shows, each from a request of its own. */
export type PaymentPart =
  'debt' | 'activeLoans' | 'upcomingPayments' | 'pastPayments' | 'cardStatement' | 'paidLoans';

/** Why something could not be fetched, if it couldn't. */
export type FetchErrors = Partial<Record<PaymentPart | 'debitCards' | 'contract', Failure>>;

// Requests: the sagas answer them.
/** Fetches all that the payments tab shows. */
export const getLoanPayments = createAction('directLoan/GET_LOAN_PAYMENTS_RESPONSE');
export const getPaymentPart = createAction<PaymentPart>('repayment/GET_PAYMENT_PART');
/** The same for somebody who waits for it, and needn't read any more why it failed before. */
export const loadPaymentPart = createAction<PaymentPart>('repayment/LOAD_PAYMENT_PART');
/** Fetches what belongs to an upcoming payment, and opens it. */
export const getUpcomingPayment = createAction<string>('directLoan/GET_UPCOMING_PAYMENT');
/** The same without opening it. */
export const updateUpcomingPayment = createAction<string>('directLoan/UPDATE_UPCOMING_PAYMENT');
export const getPastPayment = createAction<string>('directLoan/GET_PAST_PAYMENT');
/** Fetches a loan, and opens it. */
export const getLoanDetails = createAction<string>('directLoan/GET_LOAN_DETAILS');
/** Fetches the loan that was opened last anew, without opening it. */
export const updateLoanDetails = createAction('directLoan/UPDATE_LOAN_DETAILS');
/** Fetches a statement of the person's own card, and opens it. */
export const getStatementDetails = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS');
export const getStatementDetailsV2 = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS_V2');
/** Fetches the transactions that follow on those the slice keeps. No screen lists them yet. */
export const getNextTransactionPage = createAction('transactionHistory/getNextPage');
export const getCards = createAction('repayment/GET_CARDS');
/** Hands a card, as the card-payment service knows it, to the back end. */
export const createCard = createAction<object>('repayment/CREATE_CARD');
export const disablePaymentMethod = createAction<string>('repayment/DISABLE_PAYMENT_METHOD');
export const linkCardToLoan = createAction<CardLink>('repayment/LINK_CARD_TO_LOAN');
export const processPayment = createAction<CardPaymentRequest>('repayment/PROCESS_PAYMENT');
export const threeDSecureSuccess = createAction<CardReceipt | undefined>(
  'repayment/THREE_D_SECURE_SUCCESS',
);
/** Brings what the receipt shows: who was paid, the code, and the terms of the loan. */
export const threeDSecureBillPaySuccess = createAction<object | undefined>(
  'repayment/THREE_D_SECURE_BILL_PAY_SUCCESS',
);
export const getLoanContractTempUrlAction = createAction<string>(
  'repayment/GET_LOAN_TEMP_CONTRACT_URL',
);

// What the slice keeps.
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
/** The key of the upcoming payment that is open, or null for one of the past. */
export const setOpenPayment = createAction<string | null>('repayment/SET_OPEN_PAYMENT');
export const setNextPayment = createAction<NextPayment>('repayment/SET_NEXT_PAYMENT');
export const setPastPaymentResponse = createAction<PaymentDetails>(
  'directLoan/SET_PAST_PAYMENT_RESPONSE',
);
export const gotTransactionPage = createAction<TransactionPage>('transactionHistory/gotPage');
export const setCards = createAction<PaymentCard[]>('repayment/SET_CARDS');
/** A debit card is being added, or linked to a loan. */
export const setIsSavingCard = createAction<boolean>('repayment/SET_IS_SAVING_CARD');
/** The card that pays a bill, or repays a cash loan. */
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
export const startBlockingNetworkRequest = createAction('repayment/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('repayment/NETWORK_REQUEST_FINISH');
/** Why something that the person has asked for failed. */
export const setErrorMessage = createAction<string>('repayment/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('repayment/CLEAR_ERROR_MESSAGE');
/** Why a record could not be fetched the last time. Without a failure, it could. */
export const setFetchError = createAction<{record: keyof FetchErrors; failure?: Failure}>(
  'repayment/SET_FETCH_ERROR',
);

// The order behind a loan, as the loan's details show it.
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

/** Fetches the order of a cart. */
export const getMarketPlaceOrder = createAction<string>('marketplace/GET_ORDER');
export const setMarketplaceLoanDetails = createAction<MarketplaceLoanDetails | null>(
  'marketplace/SET_LOAN_DETAILS',
);
export const setIsFetchingOrder = createAction<boolean>('marketplace/SET_IS_FETCHING_ORDER');
/** Clears the marketplace's loan for the current purchase. */
export const resetMarketplaceLoanDetails = createAction('marketplace/RESET_LOAN_DETAILS');
