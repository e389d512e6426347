import {StackActions} from '@react-navigation/native';
import * as api from '#/api/addresses';
import {
  apiSaga,
  fetchRecord,
  getErrorMessage,
  requireResponse,
  storeResponse,
} from '#/api/requests';
import type {AddressMX} from '#/api/types/address';
import {invalidateAfter} from '#/core/cachedRecords';
import {
  all,
  put,
  type SagaGenerator,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
  takeLeading,
} from '#/core/effects';
import {isInFront, navigate, navigationRef} from '#/core/navigation';
import {unlessLeft, untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';

function* fetchAddresses() {
  const {addresses, hasShippedBefore} = yield* requireResponse(api.getAddresses);
  yield* put(actions.setHasShippedBefore(hasShippedBefore));
  yield* put(actions.setAddresses(addresses));
}

/** Closes the address form. If the user has opened it from the address search, closes the search too. */
function closeForm() {
  const screenBelow = navigationRef.getRootState()?.routes.at(-2);
  if (screenBelow) {
    navigationRef.dispatch(StackActions.pop(screenBelow.name === 'AddressEntry' ? 2 : 1));
  }
}

/**
 * Options of `carryOut` for a change of a saved address. If the user leaves the screen, the request continues,
 * but its loading flag is cleared.
 */
const finishInBackground = {loadingFlag: actions.setAddressIsLoading, hasLeft: untilScreenLeft};

/**
 * Saves the address in the form, and closes the form unless the user has left it. A new address is then
 * selected in the list of delivery addresses.
 */
function* saveForm(isNew: boolean, save: () => SagaGenerator<AddressMX>) {
  yield* carryOut(finishInBackground, function* (form) {
    const saved = yield* invalidateAfter(['addresses'], save);
    yield* put(actions.savedAddress(saved));
    if (isInFront(form)) {
      yield* put(actions.setAddress(saved));
      if (isNew) {
        yield* put(actions.selectAddress(saved.uuid));
      }
      closeForm();
    }
  });
}

const createAddress = ({payload: address}: ReturnType<typeof actions.postAddress>) =>
  saveForm(true, function* () {
    return (yield* requireResponse(api.postAddress, address)).address;
  });

const editAddress = ({payload: address}: ReturnType<typeof actions.updateAddress>) =>
  saveForm(false, function* () {
    yield* apiSaga(api.updateAddress, address);
    return address;
  });

function* removeAddress({payload: uuid}: ReturnType<typeof actions.deleteAddress>) {
  yield* carryOut(finishInBackground, function* () {
    yield* invalidateAfter(['addresses'], () => apiSaga(api.deleteAddress, uuid));
    yield* put(actions.deletedAddress(uuid));
  });
}

function* fetchGoogleAddress({
  payload: {placeId, session, addressType, addressAction},
}: ReturnType<typeof actions.getGoogleAddress>) {
  yield* carryOut({loadingFlag: actions.setAddressIsLoading}, function* () {
    const place = yield* unlessLeft(() => requireResponse(api.getAddress, placeId, session));
    if (place) {
      const {addressMX} = place;
      yield* put(actions.setAddress(addressMX));
      yield* put(actions.setOriginalGoogleAddress(addressMX));
      navigate({routeName: 'AddressCompletion', params: {addressType, addressAction}});
    }
  });
}

/** Searches for places that match a text. If the request fails, the search screen shows the error. */
function* fetchAutocompleteAddresses({
  payload: {input, session},
}: ReturnType<typeof actions.getSuggestedAddresses>) {
  yield* withLoadingFlag(
    actions.setIsSearching,
    () =>
      storeResponse(actions.setSuggestedAddresses, () => api.autocompleteAddress(input, session)),
    error => put(actions.suggestionsError(getErrorMessage(error))),
  );
}

export function* addressSaga() {
  yield* all([
    takeEvery(actions.getAddresses, request => fetchRecord('addresses', fetchAddresses, request)),
    takeLeading(actions.postAddress, createAddress),
    takeLeading(actions.updateAddress, editAddress),
    takeLeading(actions.deleteAddress, removeAddress),
    takeLatest(actions.getSuggestedAddresses, fetchAutocompleteAddresses),
    takeLatestDistinct(actions.getGoogleAddress, fetchGoogleAddress),
  ]);
}
