import {createAction} from '@reduxjs/toolkit';
import type {AddressesResponse, AddressMX, AddressSuggestion} from '#/api/types/address';
import type {AddressAction, AddressType} from './entry/addressTypes';

/** Sets the current address, which is the one in the form or the one selected in a list. */
export const setAddress = createAction<AddressMX | null>('address/SET_ADDRESS');
/** Selects a saved address in the list of delivery addresses. The payload is its `uuid`. */
export const selectAddress = createAction<string | undefined>('address/SELECT_ADDRESS');
/**
 * Stores the address of a place that the user has looked up, without the changes that the user makes in the
 * form.
 */
export const setOriginalGoogleAddress = createAction<AddressMX>(
  'address/SET_ORIGINAL_GOOGLE_ADDRESS',
);

export const setStreet = createAction<string>('address/SET_STREET');
export const setBuildingNumber = createAction<string>('address/SET_BUILDING_NUMBER');
export const setInteriorNumber = createAction<string>('address/SET_INTERIOR_NUMBER');
export const setColony = createAction<string>('address/SET_COLONY');
export const setCity = createAction<string>('address/SET_CITY');
export const setState = createAction<string>('address/SET_STATE');
export const setPostalCode = createAction<string>('address/SET_POSTAL_CODE');
export const setAddressedTo = createAction<string>('address/SET_ADDRESSED_TO');
export const setReference = createAction<string>('address/SET_REFERENCE');
export const setDeliveryInstructions = createAction<string>('address/SET_DELIVERY_INSTRUCTIONS');
export const setPredeterminedAddress = createAction<boolean>('address/SET_PREDETERMINED_ADDRESS');

export const setSuggestedAddresses = createAction<{addresses?: AddressSuggestion[]}>(
  'address/UPDATE_SUGGESTED_ADDRESSES',
);
export const setIsSearching = createAction<boolean>('address/IS_SEARCHING');
export const suggestionsError = createAction<string>('address/SUGGESTIONS_ERROR');

export const setAddressIsLoading = createAction<boolean>('address/IS_LOADING');
export const setAddresses = createAction<AddressesResponse['addresses']>('address/SET_ADDRESSES');
/** Adds an address to the list of saved addresses, or replaces its earlier version in that list. */
export const savedAddress = createAction<AddressMX>('address/SAVED_ADDRESS');
/** Removes an address from the list of saved addresses. The payload is its `uuid`. */
export const deletedAddress = createAction<string>('address/DELETED_ADDRESS');
export const setHasShippedBefore = createAction<boolean>('address/SET_HAS_SHIPPED_BEFORE');

export const getAddresses = createAction('address/GET_ADDRESSES');
export const postAddress = createAction<AddressMX>('address/POST_ADDRESS');
export const updateAddress = createAction<AddressMX & {uuid: string}>('address/UPDATE_ADDRESS');
/** Deletes a saved address. The payload is its `uuid`. */
export const deleteAddress = createAction<string>('address/DELETE_ADDRESS');

/** Dispatched when the user confirms the current address. The purchase or the card order then continues. */
export const confirmedAddress = createAction<{addressType: AddressType; isInCheckout?: boolean}>(
  'address/CONFIRMED_ADDRESS',
);
/** Clears the previous user's addresses. */
export const forgetAddresses = createAction('address/FORGET_ADDRESSES');

/** Searches for places that match a text. */
export const getSuggestedAddresses = createAction<{input: string; session: string}>(
  'signup/GET_SUGGESTED_ADDRESSES',
);
/** Looks up a suggested place, and opens the form with its address. */
export const getGoogleAddress = createAction<{
  placeId: string;
  session: string;
  addressType: AddressType;
  addressAction?: AddressAction;
}>('address/GET_ADDRESS');
