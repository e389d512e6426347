import {createReducer, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';
import type {AddressMX, AddressSuggestion, AddressWithRole} from '#/api/types/address';
import {keep, set} from '#/core/keep';
import {reset} from '#/session/handover';
import * as actions from './actions';

interface AddressState {
  /** The current address: the one that is entered, changed or chosen right now. */
  address: AddressMX | null;
  originalGoogleAddress: AddressMX | null;
  suggestedAddresses: AddressSuggestion[];
  /** Why there are no suggestions for what was typed last. */
  suggestionsError: string | null;
  /** An address is looked up, changed or put to use. */
  isLoading: boolean;
  /** The saved ones. Null until they were fetched. */
  addresses: AddressWithRole[] | null;
  hasShippedBefore: boolean;
  /** Why the saved addresses could not be fetched. */
  addressesError: string | null;
}

declare module '#/core/upToDate' {
  interface KeptRecords {
    addresses: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    address: AddressState;
  }
}

const initialState: AddressState = {
  address: null,
  originalGoogleAddress: null,
  suggestedAddresses: [],
  suggestionsError: null,
  isLoading: false,
  addresses: null,
  hasShippedBefore: false,
  addressesError: null,
};

const setField =
  <Field extends keyof AddressMX>(field: Field) =>
  (state: AddressState, {payload}: PayloadAction<AddressMX[Field]>) => {
    state.address = {...state.address, [field]: payload};
  };

export const addressReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setAddress, keep('address'))
    .addCase(actions.setOriginalGoogleAddress, keep('originalGoogleAddress'))
    .addCase(actions.setStreet, setField('street'))
    .addCase(actions.setBuildingNumber, setField('buildingNumber'))
    .addCase(actions.setInteriorNumber, setField('interiorNumber'))
    .addCase(actions.setColony, setField('colony'))
    .addCase(actions.setCity, setField('city'))
    .addCase(actions.setState, setField('state'))
    .addCase(actions.setPostalCode, setField('postalCode'))
    .addCase(actions.setAddressedTo, setField('addressedTo'))
    .addCase(actions.setReference, setField('reference'))
    .addCase(actions.setDeliveryInstructions, setField('deliveryInstructions'))
    .addCase(actions.setPredeterminedAddress, setField('predetermined'))
    .addCase(actions.setSuggestedAddresses, (state, {payload}) => {
      state.suggestedAddresses = payload.addresses ?? [];
      state.suggestionsError = null;
    })
    .addCase(actions.suggestionsError, keep('suggestionsError'))
    .addCase(actions.setAddressIsLoading, keep('isLoading'))
    .addCase(actions.setAddresses, (state, {payload}) => {
      state.addresses = payload;
      state.addressesError = null;
    })
    .addCase(actions.savedAddress, (state, {payload}) => {
      const others = state.addresses ?? [];
      const former = others.find(({address}) => address.uuid === payload.uuid);
      if (payload.predetermined) {
        for (const {address} of others) {
          address.predetermined = false;
        }
      }
      if (former) {
        former.address = payload;
      } else {
        state.addresses = [...others, {address: payload, role: 'DELIVERY'}];
      }
    })
    .addCase(actions.deletedAddress, (state, {payload: uuid}) => {
      state.addresses = state.addresses?.filter(({address}) => address.uuid !== uuid) ?? null;
    })
    .addCase(actions.deleteAddress, (state, {payload: uuid}) => {
      // Nothing is sent there any more, whatever becomes of the request.
      if (state.address?.uuid === uuid) {
        state.address = null;
      }
    })
    .addCase(actions.setHasShippedBefore, keep('hasShippedBefore'))
    .addCase(actions.addressesError, keep('addressesError'))
    .addCase(actions.getAddresses, set('addressesError', null))
    // An address must not carry over to the next signup or session.
    .addMatcher(isAnyOf(actions.forgetAddresses, reset), () => initialState);
});
