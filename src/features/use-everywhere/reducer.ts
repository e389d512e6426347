import {createReducer, original} from '@reduxjs/toolkit';
import type {CreateLoanResponse, PaymentOption} from '#/api/types/loanOffer';
import type {
  BatchFinancingOffer,
  BatchTransaction,
  CardTransactionDetails,
  ConfirmBatchLoanResponse,
  PaymentOptionsResponse,
  RecentStatements,
  TransactionsOverview,
  UseEverywhereContractDetails,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import {keepEqualParts, updateField} from '#/core/keepEqualParts';
import {setField} from '#/core/setField';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';

/** The purchases of one statement, and how far the person has come in financing some of them. */
export interface BatchFinancingState extends BatchFinancingOffer {
  /** Entries of `transactions`, in the order they were selected. */
  selectedTransactions: BatchTransaction[];
  /** The plans for exactly these purchases. */
  paymentOptions?: PaymentOptionsResponse;
  createLoanDetails?: actions.CachedBatchLoan;
  confirmBatchResponse?: ConfirmBatchLoanResponse;
}

interface PhysicalCardOrderDetails {
  availableNames: string[];
  name: string;
  pin: string;
}

interface UseEverywhereState {
  /** Whether the person has asked for something that isn't there yet. */
  isLoading: boolean;
  /** By which actions they did. */
  openRequests: string[];
  transactionsOverview: TransactionsOverview | null;
  /** The PIN that the physical card is to have from now on. */
  newPin: string;
  paymentOptionsResponse: actions.CachedOffer | null;
  createLoanResponse: CreateLoanResponse | null;
  errorMessage: CountedMessage;
  fetchError: string;
  selectedPaymentOption: PaymentOption | null;
  /** Their lists may not know it yet. */
  financedPurchases: string[];
  recentStatements: RecentStatements | null;
  selectedTransaction: CardTransactionDetails | null;
  /** The purchase requested last, even if it could not be loaded. */
  selectedTransactionUuid: string | null;
  selectedStatement: actions.CachedStatement | null;
  selectedStatementV2: actions.CachedStatementV2 | null;
  /** The app's own PIN, as it is typed to create the account. */
  accountCreationPin: string;
  physicalCardOrderDetails: PhysicalCardOrderDetails;
  /** As it was typed, in groups of four digits. */
  activateCardNumber: string;
  activationError: string;
  details: UseEverywhereDetails | null;
  /** The cards that may be others than the details say. */
  unconfirmedCards: CardFaceType[];
  batchFinancingState: BatchFinancingState | null;
  /** Whether this phone's wallet holds the virtual card. */
  isTokenized: boolean;
  contractDetails: UseEverywhereContractDetails | null;
  /** The card that is there once the account is created. */
  createCardFlowType: actions.UseEverywhereCardType;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    /** The virtual and the physical card, and what is owed and can be spent with them. */
    card: true;
    purchases: true;
    statements: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    useEverywhere: UseEverywhereState;
  }
}

const initialState: UseEverywhereState = {
  isLoading: false,
  openRequests: [],
  transactionsOverview: null,
  newPin: '',
  paymentOptionsResponse: null,
  createLoanResponse: null,
  errorMessage: noMessage,
  fetchError: '',
  selectedPaymentOption: null,
  financedPurchases: [],
  recentStatements: null,
  selectedTransaction: null,
  selectedTransactionUuid: null,
  selectedStatement: null,
  selectedStatementV2: null,
  accountCreationPin: '',
  physicalCardOrderDetails: {availableNames: [], name: '', pin: ''},
  activateCardNumber: '',
  activationError: '',
  details: null,
  unconfirmedCards: [],
  batchFinancingState: null,
  isTokenized: false,
  contractDetails: null,
  createCardFlowType: actions.UseEverywhereCardType.VIRTUAL,
};

/** Plans and a loan are only valid for the purchases that they were made for. */
function select(
  state: UseEverywhereState,
  choose: (selected: BatchTransaction[]) => BatchTransaction[],
) {
  // Records are compared by identity, but a draft's records are never the stored ones.
  const held = original(state)?.batchFinancingState;
  if (!held) {
    return;
  }
  const selectedTransactions = choose(held.selectedTransactions);
  if (selectedTransactions.length !== held.selectedTransactions.length) {
    const {paymentOptions, createLoanDetails, ...offer} = held;
    state.batchFinancingState = {...offer, selectedTransactions};
  }
}

export const useEverywhereReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setIsLoading, (state, {payload, meta: request}) => {
      const index = state.openRequests.indexOf(request);
      if (payload) {
        state.openRequests.push(request);
      } else if (index >= 0) {
        state.openRequests.splice(index, 1);
      }
      state.isLoading = state.openRequests.length > 0;
    })
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.errorMessage = payload ? countMessage(state.errorMessage, payload) : noMessage;
    })
    .addCase(actions.setFetchError, setField('fetchError'))
    .addCase(actions.setUseEverywhereDetails, (state, {payload}) => {
      state.details = keepEqualParts(original(state)?.details, payload);
      state.unconfirmedCards = [];
    })
    .addCase(actions.changeCard, (state, {payload: {type, change}}) => {
      Object.assign(state.details?.[`${type}Card`] ?? {}, change);
    })
    .addCase(actions.setCardUnconfirmed, (state, {payload}) => {
      state.unconfirmedCards.push(payload);
    })
    .addCase(actions.setTransactionsOverview, updateField('transactionsOverview'))
    .addCase(actions.setRecentStatements, updateField('recentStatements'))
    .addCase(actions.getTransactionDetails, setField('selectedTransactionUuid'))
    .addCase(actions.setSelectedTransaction, setField('selectedTransaction'))
    .addCase(actions.setSelectedStatement, setField('selectedStatement'))
    .addCase(actions.setSelectedStatementV2, setField('selectedStatementV2'))
    .addCase(actions.setUseEverywhereContractDetails, setField('contractDetails'))
    .addCase(actions.setIsTokenized, setField('isTokenized'))
    .addCase(actions.setCreateCardFlowType, setField('createCardFlowType'))
    .addCase(actions.setAccountCreationPin, setField('accountCreationPin'))
    .addCase(actions.setIncorrectPinAttempt, state => {
      state.accountCreationPin = '';
      state.errorMessage = countMessage(state.errorMessage, translate('pin_entry_incorrect_pin'));
    })
    .addCase(actions.setAvailableNames, (state, {payload}) => {
      state.physicalCardOrderDetails.availableNames = payload;
    })
    .addCase(actions.setName, (state, {payload}) => {
      state.physicalCardOrderDetails.name = payload;
    })
    .addCase(actions.setPin, (state, {payload}) => {
      state.physicalCardOrderDetails.pin = payload;
    })
    .addCase(actions.setNewPin, setField('newPin'))
    .addCase(actions.setActivateCardNumber, (state, {payload}) => {
      state.activateCardNumber = payload;
      state.activationError = '';
    })
    .addCase(actions.setActivationError, setField('activationError'))
    .addCase(actions.setPaymentOptionsResponse, (state, {payload}) => {
      state.paymentOptionsResponse = payload;
      // A purchase that is offered plans isn't financed any more.
      state.financedPurchases = state.financedPurchases.filter(
        uuid => uuid !== payload.transactionUuid,
      );
    })
    .addCase(actions.setSelectedPaymentOption, setField('selectedPaymentOption'))
    .addCase(actions.addFinancedPurchases, (state, {payload}) => {
      state.financedPurchases.push(...payload);
    })
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.setBatchFinancingDetails, (state, {payload}) => {
      state.financedPurchases = state.financedPurchases.filter(
        financed => !payload.transactions.some(({uuid}) => uuid === financed),
      );
      state.batchFinancingState = {
        ...payload,
        selectedTransactions: [],
        paymentOptions: undefined,
        createLoanDetails: undefined,
        confirmBatchResponse: undefined,
      };
    })
    .addCase(actions.addBatchTransaction, (state, {payload}) =>
      select(state, selected => (selected.includes(payload) ? selected : [...selected, payload])),
    )
    .addCase(actions.removeBatchTransaction, (state, {payload}) =>
      select(state, selected => selected.filter(transaction => transaction !== payload)),
    )
    .addCase(actions.setBatchPaymentOptions, (state, {payload}) => {
      if (state.batchFinancingState) {
        state.batchFinancingState.paymentOptions = payload;
      }
    })
    // The one before can't be confirmed any more, even if this one can't be had.
    .addCase(actions.createBatchLoan, state => {
      delete state.batchFinancingState?.createLoanDetails;
    })
    .addCase(actions.setCreateBatchLoanResponse, (state, {payload}) => {
      if (state.batchFinancingState) {
        state.batchFinancingState.createLoanDetails = payload;
      }
    })
    .addCase(actions.setConfirmBatchLoanResponse, (state, {payload}) => {
      if (state.batchFinancingState) {
        state.batchFinancingState.confirmBatchResponse = payload;
      }
    });
});
