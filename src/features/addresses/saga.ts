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
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
  takeLeading,
} from '#/core/effects';
import {isInFront, navigate, navigationRef} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {unlessLeft, untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import {saveChange} from '#/session/saveChange';
import * as actions from './actions';
import {fetchSavedAddresses} from './fetchSavedAddresses';
import {normaliseAddress} from './normaliseAddress';
import {findAddress, getSavedAddresses} from './selectors';

/** Closes the address form. If the user has opened it from the address search, closes the search too. */
function closeForm() {
  const screenBelow = navigationRef.getRootState()?.routes.at(-2);
  if (screenBelow) {
    navigationRef.dispatch(StackActions.pop(screenBelow.name === 'AddressEntry' ? 2 : 1));
  }
}

/**
 * Changes the saved addresses. If the response is lost, refetches them, and checks with `isChanged` whether
 * the change was made.
 */
const changeAddresses = <Result>(
  value: string,
  send: () => SagaGenerator<Result>,
  isChanged: (state: RootState) => boolean,
): SagaGenerator<Result | undefined> =>
  saveChange({
    subject: 'addresses',
    value,
    send,
    *isSaved() {
      yield* call(fetchSavedAddresses);
      return yield* select(isChanged);
    },
    invalidates: ['addresses'],
  });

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
    const saved = yield* call(save);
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

function* createAddress({payload: address}: ReturnType<typeof actions.postAddress>) {
  const normalised = normaliseAddress(address);
  const getSaved = (state: RootState) =>
    getSavedAddresses(state).find(saved => normaliseAddress(saved.address) === normalised)?.address;
  const add = function* () {
    // An earlier attempt may have saved the address, although its response was lost.
    const existing = yield* select(getSaved);
    return existing ?? (yield* requireResponse(api.postAddress, address)).address;
  };
  yield* saveForm(true, function* () {
    const isSaved = (state: RootState) => getSaved(state) !== undefined;
    const saved = yield* changeAddresses(`add ${normalised}`, add, isSaved);
    return saved ?? (yield* select(getSaved)) ?? address;
  });
}

function* editAddress({payload: address}: ReturnType<typeof actions.updateAddress>) {
  const normalised = normaliseAddress(address);
  const getIsSaved = (state: RootState) => {
    const saved = findAddress(state, address.uuid);
    return saved !== undefined && normaliseAddress(saved) === normalised;
  };
  yield* saveForm(false, function* () {
    const save = () => apiSaga(api.updateAddress, address);
    yield* changeAddresses(`edit ${address.uuid} ${normalised}`, save, getIsSaved);
    return address;
  });
}

function* removeAddress({payload: uuid}: ReturnType<typeof actions.deleteAddress>) {
  yield* carryOut(finishInBackground, function* () {
    const sendDeletion = () => apiSaga(api.deleteAddress, uuid);
    yield* changeAddresses(
      `delete ${uuid}`,
      sendDeletion,
      state => findAddress(state, uuid) === undefined,
    );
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
    takeEvery(actions.getAddresses, request =>
      fetchRecord('addresses', fetchSavedAddresses, request),
    ),
    takeLeading(actions.postAddress, createAddress),
    takeLeading(actions.updateAddress, editAddress),
    takeLeading(actions.deleteAddress, removeAddress),
    takeLatest(actions.getSuggestedAddresses, fetchAutocompleteAddresses),
    takeLatestDistinct(actions.getGoogleAddress, fetchGoogleAddress),
  ]);
}
