import {createReducer, original} from '@reduxjs/toolkit';
import type {LoanDetails, LoanList} from '#/api/types/loans';
import type {
  PastPayments,
  PaymentCard,
  PaymentDetails,
  PaymentHeader,
  RepaymentMethod,
  ThreeDSecureDetails,
  TransactionPage,
  UpcomingPayments,
  UseEverywhereStatement,
} from '#/api/types/payments';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import {countRequests, type RequestCount} from '#/core/countRequests';
import type {Failure} from '#/core/failure';
import {reuseUnchangedParts, updateField} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';

interface RepaymentState extends RequestCount {
  activeLoans: LoanList | null;
  paidLoans: unknown;
  upcomingPayments: UpcomingPayments | null;
  pastPayments: PastPayments | null;
  paymentHeader: PaymentHeader | null;
  cards: PaymentCard[];
  /** Whether the user is waiting until a card is added or linked to a loan. */
  isSavingCard: boolean;
  validPaymentMethods: RepaymentMethod[];
  useEverywhereStatement: UseEverywhereStatement | null;
  /** The loan that was opened last. */
  loanDetails: LoanDetails | null;
  selectedLoanUuid: string | null;
  /** The marketplace order that the open loan has paid for. */
  marketplaceLoanDetails: actions.MarketplaceLoanDetails | null;
  isFetchingOrder: boolean;
  /**
   * The payment that was opened last, if it is an upcoming one. Past payments are in `pastPaymentDetails`.
   */
  upcomingPaymentDetails: PaymentDetails | null;
  pastPaymentDetails: PaymentDetails | null;
  openPaymentKey: string | null;
  /** The user's transactions: all pages fetched so far, merged into one. */
  transactionHistory: TransactionPage;
  threeDSecureDetails: ThreeDSecureDetails | null;
  /** The card that pays a bill or repays a cash loan. */
  selectedDebitCard: PaymentCard | null;
  loanContractUrl: string | null;
  contractFailure: Failure | null;
  errorMessage: CountedMessage;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    /** The user's debt and payment methods. */
    debt: true;
    activeLoans: true;
    upcomingPayments: true;
    pastPayments: true;
    /** The debt from purchases with the user's Tavu card. */
    cardStatement: true;
    paidLoans: true;
    debitCards: true;
    /** The loan that was opened last. */
    loan: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    repayment: RepaymentState;
  }
}

const initialState: RepaymentState = {
  activeLoans: null,
  paidLoans: null,
  upcomingPayments: null,
  pastPayments: null,
  paymentHeader: null,
  cards: [],
  isSavingCard: false,
  validPaymentMethods: [],
  useEverywhereStatement: null,
  loanDetails: null,
  selectedLoanUuid: null,
  marketplaceLoanDetails: null,
  isFetchingOrder: false,
  upcomingPaymentDetails: null,
  pastPaymentDetails: null,
  openPaymentKey: null,
  transactionHistory: {transactions: [], hasNext: true},
  threeDSecureDetails: null,
  selectedDebitCard: null,
  loanContractUrl: null,
  contractFailure: null,
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  errorMessage: noMessage,
};

export const repaymentReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setActiveLoans, updateField('activeLoans'))
    .addCase(actions.setPaidLoans, setField('paidLoans'))
    .addCase(actions.setUpcomingPaymentsResponse, updateField('upcomingPayments'))
    .addCase(actions.setPastPayments, updateField('pastPayments'))
    .addCase(actions.setPaymentHeader, (state, {payload}) => {
      const cached = original(state);
      state.paymentHeader = reuseUnchangedParts(cached?.paymentHeader, payload);
      state.cards = reuseUnchangedParts(cached?.cards, payload.cards ?? []);
      state.validPaymentMethods = payload.validPaymentOptions ?? [];
    })
    .addCase(actions.setUseEverywhereStatement, setField('useEverywhereStatement'))
    .addCase(actions.setLoanDetailsResponse, updateField('loanDetails'))
    .addCase(actions.setSelectedLoanUuid, setField('selectedLoanUuid'))
    .addCase(actions.setMarketplaceLoanDetails, setField('marketplaceLoanDetails'))
    .addCase(actions.setIsFetchingOrder, setField('isFetchingOrder'))
    .addCase(actions.setUpcomingPaymentResponse, (state, {payload}) => {
      state.upcomingPaymentDetails = payload;
      state.pastPaymentDetails = null;
    })
    .addCase(actions.setPastPaymentResponse, (state, {payload}) => {
      state.pastPaymentDetails = payload;
      state.upcomingPaymentDetails = null;
    })
    .addCase(actions.setOpenPayment, setField('openPaymentKey'))
    .addCase(actions.gotTransactionPage, (state, {payload}) => {
      const {transactions} = state.transactionHistory;
      state.transactionHistory = {
        ...payload,
        transactions: [...transactions, ...payload.transactions],
      };
    })
    .addCase(actions.setCards, updateField('cards'))
    .addCase(actions.addCard, (state, {payload}) => {
      // The card may already be in the list, if the list was refetched in the meantime.
      state.cards = [...state.cards.filter(({uuid}) => uuid !== payload.uuid), payload];
    })
    .addCase(actions.setIsSavingCard, setField('isSavingCard'))
    .addCase(actions.removeFromPaymentMethods, (state, {payload}) => {
      state.cards = state.cards.filter(({uuid}) => uuid !== payload);
      if (state.selectedDebitCard?.uuid === payload) {
        state.selectedDebitCard = null;
      }
    })
    .addCase(actions.setThreeDSecureDetails, setField('threeDSecureDetails'))
    .addCase(actions.resetThreeDSecureDetails, setFieldTo('threeDSecureDetails', null))
    .addCase(actions.setSelectedDebitCard, setField('selectedDebitCard'))
    // Remove the previous contract, so that it isn't shown while the new one loads.
    .addCase(actions.getLoanContractTempUrlAction, state => {
      state.loanContractUrl = null;
      state.contractFailure = null;
    })
    .addCase(actions.setLoanContractTempUrl, setField('loanContractUrl'))
    .addCase(actions.setContractFailure, setField('contractFailure'))
    .addCase(actions.startBlockingNetworkRequest, state => countRequests(state, 1))
    .addCase(actions.finishBlockingNetworkRequest, state => countRequests(state, -1))
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.errorMessage = countMessage(state.errorMessage, payload);
    })
    .addCase(actions.clearErrorMessage, setFieldTo('errorMessage', noMessage));
});
