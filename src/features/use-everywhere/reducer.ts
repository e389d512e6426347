import {createReducer, original} from '@reduxjs/toolkit';
import type {CreateLoanResponse, PaymentOption} from '#/api/types/loanOffer';
import type {
  BatchFinancingOffer,
  BatchTransaction,
  CardTransactionDetails,
  ConfirmBatchLoanResponse,
  PaymentOptionsResponse,
  RecentStatements,
  StatementDetails,
  TransactionsOverview,
  UseEverywhereContractDetails,
  UseEverywhereDetails,
} from '#/api/types/useEverywhere';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import type {Failure} from '#/core/failure';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';

/** The purchases of a statement that can be paid in instalments, and which of them the user has selected. */
export interface BatchFinancingState extends BatchFinancingOffer {
  /** The selected purchases, in the order in which the user has selected them. */
  selectedTransactions: BatchTransaction[];
  /** The plans for the selected purchases. */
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
  /** Whether a request that the user has started is pending. */
  isLoading: boolean;
  /** The types of the actions that have started the pending requests. */
  openRequests: string[];
  transactionsOverview: TransactionsOverview | null;
  /** The new PIN for the physical card, as the user types it. */
  newPin: string;
  paymentOptionsResponse: actions.CachedOffer | null;
  createLoanResponse: CreateLoanResponse | null;
  errorMessage: CountedMessage;
  fetchError: Failure | null;
  selectedPaymentOption: PaymentOption | null;
  recentStatements: RecentStatements | null;
  selectedTransaction: CardTransactionDetails | null;
  /** The uuid of the purchase that was requested last, even if it couldn't be loaded. */
  selectedTransactionUuid: string | null;
  selectedStatement: StatementDetails | null;
  selectedStatementV2: actions.CachedStatementV2 | null;
  /** The app's PIN, as the user types it to create the account. */
  accountCreationPin: string;
  physicalCardOrderDetails: PhysicalCardOrderDetails;
  /** The typed number of the physical card, in groups of four digits. */
  activateCardNumber: string;
  activationError: string;
  details: UseEverywhereDetails | null;
  batchFinancingState: BatchFinancingState | null;
  /** Whether this phone's wallet holds the virtual card. */
  isTokenized: boolean;
  contractDetails: UseEverywhereContractDetails | null;
  /** Whether the user is requesting the virtual or the physical card. */
  createCardFlowType: actions.UseEverywhereCardType;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    /** The user's cards, their balance, and the amount that can still be spent. */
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
  fetchError: null,
  selectedPaymentOption: null,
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
  batchFinancingState: null,
  isTokenized: false,
  contractDetails: null,
  createCardFlowType: actions.UseEverywhereCardType.VIRTUAL,
};

/**
 * Changes which purchases are selected. Removes the plans and the loan, because they are for the old
 * selection.
 */
function changeSelection(
  state: UseEverywhereState,
  choose: (selected: BatchTransaction[]) => BatchTransaction[],
) {
  // Read the original state. In Immer's draft, a purchase is a proxy, which never equals the purchase in an
  // action.
  const batch = original(state)?.batchFinancingState;
  if (!batch) {
    return;
  }
  const selectedTransactions = choose(batch.selectedTransactions);
  if (selectedTransactions.length !== batch.selectedTransactions.length) {
    const {paymentOptions, createLoanDetails, ...offer} = batch;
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
    .addCase(actions.setUseEverywhereDetails, updateField('details'))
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
    .addCase(actions.setPaymentOptionsResponse, setField('paymentOptionsResponse'))
    .addCase(actions.setSelectedPaymentOption, setField('selectedPaymentOption'))
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.setBatchFinancingDetails, (state, {payload}) => {
      state.batchFinancingState = {
        ...payload,
        selectedTransactions: [],
        paymentOptions: undefined,
        createLoanDetails: undefined,
        confirmBatchResponse: undefined,
      };
    })
    .addCase(actions.addBatchTransaction, (state, {payload}) =>
      changeSelection(state, selected =>
        selected.includes(payload) ? selected : [...selected, payload],
      ),
    )
    .addCase(actions.removeBatchTransaction, (state, {payload}) =>
      changeSelection(state, selected => selected.filter(transaction => transaction !== payload)),
    )
    .addCase(actions.setBatchPaymentOptions, (state, {payload}) => {
      if (state.batchFinancingState) {
        state.batchFinancingState.paymentOptions = payload;
      }
    })
    // Remove the previous loan immediately, so that it can't be confirmed if the request for a new one fails.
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
