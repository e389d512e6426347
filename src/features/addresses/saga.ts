import {StackActions} from '@react-navigation/native';
import * as api from '#/api/addresses';
import {
  apiSaga,
  executeWhileMarked,
  getErrorMessage,
  requireAnswer,
  requireMembers,
} from '#/api/requests';
import type {AddressMX} from '#/api/types/address';
import {all, call, put, race, type SagaGenerator, takeLatest, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, navigationRef} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import {bringUpToDate} from '#/core/upToDate';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';

/** A list that can't be fetched is told of by the screen that would show it. */
function* loadAddresses() {
  yield* bringUpToDate('addresses', requestAddresses);
}

function* requestAddresses() {
  try {
    const answer = requireMembers(yield* requireAnswer(api.getAddresses), 'addresses');
    yield* put(actions.setAddresses(answer.addresses));
    yield* put(actions.setHasShippedBefore(answer.hasShippedBefore));
    return true;
  } catch (error) {
    yield* put(actions.addressesError(getErrorMessage(error)));
    return false;
  }
}

function* fetchAddresses() {
  yield* executeWhileMarked(actions.setAddressIsLoading, loadAddresses);
}

/** Closes the form, and with it the search from which it was opened. */
function closeForm() {
  const screenBelow = navigationRef.getRootState()?.routes.at(-2);
  if (screenBelow) {
    navigationRef.dispatch(StackActions.pop(screenBelow.name === 'AddressEntry' ? 2 : 1));
  }
}

/** Saves the form and reloads the list. The form then closes, unless the user has left it. */
function* saveForm(save: () => SagaGenerator<AddressMX>) {
  const form = getCurrentScreen();
  yield* executeWhileMarked(actions.setAddressIsLoading, function* () {
    const savedAddress = yield* call(save);
    yield* call(loadAddresses);
    if (isInFront(form)) {
      yield* put(actions.setAddress(savedAddress));
      closeForm();
    }
  });
}

function* createAddress({payload}: ReturnType<typeof actions.postAddress>) {
  yield* call(saveForm, function* () {
    return requireMembers(yield* requireAnswer(api.postAddress, payload), 'address').address;
  });
}

function* editAddress({payload}: ReturnType<typeof actions.updateAddress>) {
  yield* call(saveForm, function* () {
    yield* apiSaga(api.updateAddress, payload);
    return payload;
  });
}

function* removeAddress({payload}: ReturnType<typeof actions.deleteAddress>) {
  yield* executeWhileMarked(actions.setAddressIsLoading, function* () {
    yield* apiSaga(api.deleteAddress, payload);
    yield* call(loadAddresses);
  });
}

function* fetchGoogleAddress({
  payload: {placeId, session, addressType, addressAction},
}: ReturnType<typeof actions.getGoogleAddress>) {
  yield* put(startBlockingNetworkRequest());
  try {
    yield* executeWhileMarked(actions.setAddressIsLoading, function* () {
      const {place} = yield* race({
        place: requireAnswer(api.getAddress, placeId, session),
        hasLeft: call(screenIsLeft),
      });
      if (place) {
        const {addressMX} = requireMembers(place, 'addressMX');
        yield* put(actions.setAddress(addressMX));
        yield* put(actions.setOriginalGoogleAddress(addressMX));
        navigate({routeName: 'AddressCompletion', params: {addressType, addressAction}});
      }
    });
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

/** Looks for places that fit what was typed. The search shows why there are none. */
function* fetchAutocompleteAddresses({
  payload: {input, session},
}: ReturnType<typeof actions.getSuggestedAddresses>) {
  yield* put(startBlockingNetworkRequest());
  try {
    const answer = yield* requireAnswer(api.autocompleteAddress, input, session);
    yield* put(actions.setSuggestedAddresses(answer));
  } catch (error) {
    yield* put(actions.suggestionsError(getErrorMessage(error)));
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

export function* addressSaga() {
  yield* all([
    takeLatest(actions.getAddresses, fetchAddresses),
    takeLeading(actions.postAddress, createAddress),
    takeLeading(actions.updateAddress, editAddress),
    takeLeading(actions.deleteAddress, removeAddress),
    takeLatest(actions.getSuggestedAddresses, fetchAutocompleteAddresses),
    takeLatest(actions.getGoogleAddress, fetchGoogleAddress),
  ]);
}
