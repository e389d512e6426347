import {createReducer, original} from '@reduxjs/toolkit';
import type {AvailableBiller, BillerProductToRemind, BillToPay} from '#/api/types/billPay';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import {reuseUnchangedParts, updateField} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';
import {sortBillsToPayByDueDateComparator, sortBillsToPayByPaidAtComparator} from './sortBills';

/** Every list except `billsToPay` is null until it has loaded. */
interface BillPayHubState {
  /** The billers that the user can save. */
  availableBillerProducts: AvailableBiller[] | null;
  /** The biller that the user is about to save. */
  selectedBillerProduct: AvailableBiller | null;
  /** The saved billers, whose bills the user is reminded of. */
  billerProductsToRemind: BillerProductToRemind[] | null;
  billsToPay: BillToPay[];
  billsToPayInCreatedStatus: BillToPay[] | null;
  billsToPayInProcessingStatus: BillToPay[] | null;
  billsToPayInPaidStatus: BillToPay[] | null;
  /** The bill that the payment screen shows when it opens. */
  selectedBillToPay: BillToPay | null;
  /** The bill on the details screen. */
  billPayDetails: BillToPay | null;
  /** Whether a biller is being saved. */
  isLoading: boolean;
  /** Why a biller couldn't be saved. */
  errorMessage: CountedMessage;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    /** The billers that the user can save. */
    availableBillers: true;
    /** The saved billers. */
    billers: true;
    /** The saved billers' bills. */
    bills: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    billPayHub: BillPayHubState;
  }
}

const initialState: BillPayHubState = {
  availableBillerProducts: null,
  selectedBillerProduct: null,
  billerProductsToRemind: null,
  billsToPay: [],
  billsToPayInCreatedStatus: null,
  billsToPayInProcessingStatus: null,
  billsToPayInPaidStatus: null,
  selectedBillToPay: null,
  billPayDetails: null,
  isLoading: false,
  errorMessage: noMessage,
};

function sortBills(bills: BillToPay[]) {
  const inStatus = (status: BillToPay['status']) => bills.filter(bill => bill.status === status);
  return {
    billsToPay: bills,
    billsToPayInCreatedStatus: inStatus('CREATED').sort(sortBillsToPayByDueDateComparator),
    billsToPayInProcessingStatus: inStatus('PROCESSING').sort(sortBillsToPayByDueDateComparator),
    billsToPayInPaidStatus: inStatus('PAID').sort(sortBillsToPayByPaidAtComparator),
  };
}

export const billPayHubReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateBillPayHubBillers, setField('availableBillerProducts'))
    .addCase(actions.updateSelectedBiller, setField('selectedBillerProduct'))
    .addCase(actions.updateBillersToRemind, updateField('billerProductsToRemind'))
    .addCase(actions.updateBillsToPay, (state, {payload}) =>
      reuseUnchangedParts(original(state), {...original(state), ...sortBills(payload)}),
    )
    .addCase(actions.updateSelectedBillToPay, setField('selectedBillToPay'))
    .addCase(actions.updateBillPayHubDetails, setField('billPayDetails'))
    .addCase(actions.updateIsLoading, setField('isLoading'))
    .addCase(actions.updateErrorMessage, (state, {payload}) => {
      state.errorMessage = countMessage(state.errorMessage, payload);
    })
    .addCase(actions.clearErrorMessage, setFieldTo('errorMessage', noMessage));
});
