import {createReducer, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';
import type {AddressMX, AddressSuggestion, AddressWithRole} from '#/api/types/address';
import {setField} from '#/core/setField';
import {reset} from '#/session/featureActions';
import * as actions from './actions';

interface AddressState {
  /** The current address: the one in the form, or the one selected in a list. */
  address: AddressMX | null;
  /**
   * The `uuid` of the address selected in the list of delivery addresses. Opening another address in the form
   * doesn't change it.
   */
  selectedUuid?: string;
  originalGoogleAddress: AddressMX | null;
  suggestedAddresses: AddressSuggestion[];
  /** Whether the search for places is in flight. */
  isSearching: boolean;
  suggestionsError: string | null;
  /** Whether an address is being looked up, saved, deleted or used for an order. */
  isLoading: boolean;
  /** The saved addresses. Null until loaded. */
  addresses: AddressWithRole[] | null;
  hasShippedBefore: boolean;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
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
  isSearching: false,
  suggestionsError: null,
  isLoading: false,
  addresses: null,
  hasShippedBefore: false,
};

const setAddressField =
  <Field extends keyof AddressMX>(field: Field) =>
  (state: AddressState, {payload}: PayloadAction<AddressMX[Field]>) => {
    state.address = {...state.address, [field]: payload};
  };

export const addressReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setAddress, setField('address'))
    .addCase(actions.selectAddress, setField('selectedUuid'))
    .addCase(actions.setOriginalGoogleAddress, setField('originalGoogleAddress'))
    .addCase(actions.setStreet, setAddressField('street'))
    .addCase(actions.setBuildingNumber, setAddressField('buildingNumber'))
    .addCase(actions.setInteriorNumber, setAddressField('interiorNumber'))
    .addCase(actions.setColony, setAddressField('colony'))
    .addCase(actions.setCity, setAddressField('city'))
    .addCase(actions.setState, setAddressField('state'))
    .addCase(actions.setPostalCode, setAddressField('postalCode'))
    .addCase(actions.setAddressedTo, setAddressField('addressedTo'))
    .addCase(actions.setReference, setAddressField('reference'))
    .addCase(actions.setDeliveryInstructions, setAddressField('deliveryInstructions'))
    .addCase(actions.setPredeterminedAddress, setAddressField('predetermined'))
    .addCase(actions.setSuggestedAddresses, (state, {payload}) => {
      state.suggestedAddresses = payload.addresses ?? [];
      state.suggestionsError = null;
    })
    .addCase(actions.setIsSearching, setField('isSearching'))
    .addCase(actions.suggestionsError, setField('suggestionsError'))
    .addCase(actions.setAddressIsLoading, setField('isLoading'))
    .addCase(actions.setAddresses, setField('addresses'))
    .addCase(actions.savedAddress, (state, {payload}) => {
      const savedAddresses = state.addresses ?? [];
      const previous = savedAddresses.find(({address}) => address.uuid === payload.uuid);
      if (payload.predetermined) {
        for (const {address} of savedAddresses) {
          address.predetermined = false;
        }
      }
      if (previous) {
        previous.address = payload;
      } else {
        state.addresses = [...savedAddresses, {address: payload, role: 'DELIVERY'}];
      }
    })
    .addCase(actions.deletedAddress, (state, {payload: uuid}) => {
      state.addresses = state.addresses?.filter(({address}) => address.uuid !== uuid) ?? null;
    })
    .addCase(actions.deleteAddress, (state, {payload: uuid}) => {
      // Deselect the address immediately, so that nothing is delivered there even if the request fails.
      if (state.address?.uuid === uuid) {
        state.address = null;
      }
      if (state.selectedUuid === uuid) {
        state.selectedUuid = undefined;
      }
    })
    .addCase(actions.setHasShippedBefore, setField('hasShippedBefore'))
    // An address must not carry over to the next sign-up or session.
    .addMatcher(isAnyOf(actions.forgetAddresses, reset), () => initialState);
});
