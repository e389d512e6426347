import {createAction} from '@reduxjs/toolkit';
import type {CreateLoanResponse, PaymentOption} from '#/api/types/loanOffer';
import type {
  BatchFinancingOffer,
  BatchTransaction,
  CardTransactionDetails,
  ConfirmBatchLoanResponse,
  CreateBatchLoanResponse,
  PaymentOptionsResponse,
  RecentStatements,
  StatementDetails,
  StatementDetailsV2,
  TransactionsOverview,
  UseEverywhereContractDetails,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import type {Failure} from '#/core/failure';

export enum UseEverywhereCardType {
  VIRTUAL = 'VIRTUAL',
  PHYSICAL = 'PHYSICAL',
}

/** A statement, and the key with which it was requested. */
export type CachedStatementV2 = StatementDetailsV2 & {key: string};

/** The plans for a purchase, and the uuid of the purchase. */
export type CachedOffer = PaymentOptionsResponse & {transactionUuid: string};

/** The loan for several purchases, and the uuid of its plan. */
export type CachedBatchLoan = CreateBatchLoanResponse & {repaymentOptionUuid: string};

export const getTransactionDetails = createAction<string>('useEverywhere/GET_TRANSACTION_DETAILS');
/** Fetches the plans by which a purchase can be paid in instalments. */
export const getPaymentOptions = createAction<string>('useEverywhere/GET_PAYMENT_OPTIONS');
/** Fetches the loan that has paid for a purchase, and opens its details. */
export const getLoanDetails = createAction<string>('useEverywhere/GET_LOAN_DETAILS');
/** Requests a card. Shows the contract first, unless the user has already signed it. */
export const pullUEContract = createAction('useEverywhere/COMPLETE_FORM');
/** Opens the card's contract, and refetches it because its URL expires. */
export const getUseEverywhereContract = createAction('useEverywhere/GET_USE_EVERYWHERE_CONTRACT');
export const createAccount = createAction('useEverywhere/CREATE_ACCOUNT');
export const completePinEntry = createAction<string>('useEverywhere/COMPLETE_PIN_ENTRY');
export const getUseEverywhereDetails = createAction('useEverywhere/GET_USE_EVERYWHERE_DETAILS');
export const getTransactionsOverview = createAction('useEverywhere/GET_TRANSACTIONS_OVERVIEW');
export const getRecentStatements = createAction('useEverywhere/GET_RECENT_STATEMENT');
export const createLoan = createAction<PaymentOption>('useEverywhere/CREATE_LOAN');
export const confirmLoan = createAction('useEverywhere/CONFIRM_LOAN');
/** Opens a form in which the user selects purchases of a statement, to pay them in instalments. */
export const goToBatchFinancing = createAction<string>('useEverywhere/GO_TO_BATCH_FINANCING');
export const getBatchFinancingOptions = createAction('useEverywhere/GET_BATCH_FINANCING_OPTIONS');
export const createBatchLoan = createAction<PaymentOption>('useEverywhere/CREATE_BATCH_LOAN');
export const confirmBatchLoan = createAction('useEverywhere/CONFIRM_BATCH_LOAN');
export const getAvailableNames = createAction('useEverywhere/GET_AVAILABLE_NAMES');
export const orderCard = createAction('useEverywhere/ORDER_CARD');
export const changePhysicalCardPin = createAction('useEverywhere/CHANGE_PHYSICAL_CARD_PIN');
export const getActivateCard = createAction('useEverywhere/GET_ACTIVATE_CARD');
/** Locks a card. The payload is the card's `key`. */
export const lockCard = createAction<string>('useEverywhere/LOCK_CARD');
/** Unlocks a card. The payload is the card's `key`. */
export const unlockCard = createAction<string>('useEverywhere/UNLOCK_CARD');
/**
 * Returns the key of the loading flag for locking or unlocking a card. Each card has its own loading flag.
 */
export const lockLoadingKey = (cardKey: string) => ({type: `${lockCard.type} ${cardKey}`});
/** Replaces a card by a new one. The payload is the `key` of the old card. */
export const requestNewCard = createAction<string>('useEverywhere/REQUEST_NEW_CARD');
/** Adds a card to the phone's wallet. The payload is the card's `key`. */
export const tokenizeCard = createAction<string>('useEverywhere/TOKENIZE_CARD');
/**
 * Reports the wallet's token for a card to the back end. Dispatched automatically when the wallet
 * has accepted a card from `tokenizeCard`.
 */
export const updateCardToken = createAction<{useEverywhereCardUuid: string; token: string}>(
  'useEverywhere/UPDATE_CARD_TOKEN',
);
/** Checks whether the phone's wallet has a card that ends in these four digits. */
export const isCardTokenized = createAction<string>('useEverywhere/IS_CARD_TOKENIZED');

export const setIsLoading = createAction(
  'useEverywhere/SET_IS_LOADING',
  /** `request` is the type of the action that has started the request. */
  (isLoading: boolean, request: string) => ({payload: isLoading, meta: request}),
);
export const setErrorMessage = createAction<string>('useEverywhere/SET_ERROR_MESSAGE');
/** Stores why the data of a screen couldn't be fetched. For cached records, see `useFailure`. */
export const setFetchError = createAction<Failure | null>('useEverywhere/SET_FETCH_ERROR');
export const setUseEverywhereDetails = createAction<UseEverywhereDetails | null>(
  'useEverywhere/SET_USE_EVERYWHERE_DETAILS',
);
export const setTransactionsOverview = createAction<TransactionsOverview>(
  'useEverywhere/SET_TRANSACTIONS_OVERVIEW',
);
export const setRecentStatements = createAction<RecentStatements>(
  'useEverywhere/SET_RECENT_STATEMENTS',
);
export const setSelectedTransaction = createAction<CardTransactionDetails | null>(
  'useEverywhere/SET_SELECTED_TRANSACTION',
);
export const setSelectedStatement = createAction<StatementDetails>(
  'useEverywhere/SET_SELECTED_STATEMENT',
);
export const setSelectedStatementV2 = createAction<CachedStatementV2>(
  'useEverywhere/SET_SELECTED_STATEMENT_V2',
);
export const setUseEverywhereContractDetails = createAction<UseEverywhereContractDetails>(
  'useEverywhere/SET_CONTRACT_DETAILS',
);
export const setIsTokenized = createAction<boolean>('useEverywhere/SET_IS_TOKENIZED');

export const setCreateCardFlowType = createAction<UseEverywhereCardType>(
  'useEverywhere/SET_CREATE_CARD_FLOW_TYPE',
);
export const setAccountCreationPin = createAction<string>('useEverywhere/SET_ACCOUNT_CREATION_PIN');
export const setIncorrectPinAttempt = createAction('useEverywhere/SET_INCORRECT_PIN_ATTEMPT');
export const setAvailableNames = createAction<string[]>('useEverywhere/SET_AVAILABLE_NAMES');
export const setName = createAction<string>('useEverywhere/SET_NAME');
export const setPin = createAction<string>('useEverywhere/SET_PIN');
export const setNewPin = createAction<string>('useEverywhere/SET_NEW_PIN');
export const setActivateCardNumber = createAction<string>('useEverywhere/SET_ACTIVATE_CARD_NUMBER');
/** Stores the error for the card number, until the user edits the number. */
export const setActivationError = createAction<string>('useEverywhere/SET_ACTIVATION_ERROR');

export const setPaymentOptionsResponse = createAction<CachedOffer>(
  'useEverywhere/SET_PAYMENT_OPTIONS_RESPONSE',
);
export const setSelectedPaymentOption = createAction<PaymentOption>(
  'useEverywhere/SET_SELECTED_PAYMENT_OPTION',
);
export const setCreateLoanResponse = createAction<CreateLoanResponse>(
  'useEverywhere/SET_CREATE_LOAN_RESPONSE',
);
export const setBatchFinancingDetails = createAction<BatchFinancingOffer>(
  'useEverywhere/SET_BATCH_FINANCING_DETAILS',
);
export const addBatchTransaction = createAction<BatchTransaction>(
  'useEverywhere/ADD_BATCH_TRANSACTION',
);
export const removeBatchTransaction = createAction<BatchTransaction>(
  'useEverywhere/REMOVE_BATCH_TRANSACTION',
);
export const setBatchPaymentOptions = createAction<PaymentOptionsResponse>(
  'useEverywhere/SET_BATCH_PAYMENT_OPTIONS',
);
export const setCreateBatchLoanResponse = createAction<CachedBatchLoan>(
  'useEverywhere/SET_CREATE_BATCH_LOAN_RESPONSE',
);
export const setConfirmBatchLoanResponse = createAction<ConfirmBatchLoanResponse>(
  'useEverywhere/SET_CONFIRM_BATCH_LOAN_RESPONSE',
);
