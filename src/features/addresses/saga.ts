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
import {
  all,
  call,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, navigationRef} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {bringUpToDate, isOld, whileTouching} from '#/core/upToDate';
import type {Undertaking} from '#/credit/under-way/actions';
import {followDoubts, mayBegin, type Outcome, undertake} from '#/credit/under-way/undertake';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';
import {addressChanges, getReading} from './addressChanges';
import {fetchSavedAddresses} from './fetchSavedAddresses';
import {getAddressState} from './selectors';

/** A list that can't be fetched is told of by the screen that would show it. */
function* fetchAddresses() {
  yield* executeWhileMarked(actions.setAddressIsLoading, () =>
    bringUpToDate('addresses', function* () {
      try {
        return yield* call(fetchSavedAddresses);
      } catch (error) {
        yield* put(actions.addressesError(getErrorMessage(error)));
        return false;
      }
    }),
  );
}

/** Closes the form, and with it the search from which it was opened. */
function closeForm() {
  const screenBelow = navigationRef.getRootState()?.routes.at(-2);
  if (screenBelow) {
    navigationRef.dispatch(StackActions.pop(screenBelow.name === 'AddressEntry' ? 2 : 1));
  }
}

/** What was changed is fetched anew without being asked for. */
const isBeingFetched = (state: RootState) =>
  isOld(state, 'addresses') && !getAddressState(state).addressesError;

/** Changes the list, and waits until it was fetched anew. */
function* change<Answer>(
  undertaking: Pick<Undertaking, 'id' | 'title' | 'facts'>,
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Outcome<Answer>> {
  const outcome = yield* undertake(addressChanges, {...undertaking, subject: undertaking.id}, () =>
    whileTouching(['addresses'], ask),
  );
  if (yield* select(isBeingFetched)) {
    yield* take([actions.setAddresses, actions.addressesError]);
  }
  return outcome;
}

/** One new address at a time may be in doubt. */
const NEW = 'new address';

const describe = (text: TranslationKey, {street, buildingNumber}: AddressMX) =>
  translate(text, {0: [street, buildingNumber].filter(Boolean).join(' ')});

/** Gives the address as it is saved then, or nothing while nobody can tell whether it is. */
function* save(
  text: TranslationKey,
  address: AddressMX,
  ask: () => SagaGenerator<AddressMX>,
): SagaGenerator<AddressMX | undefined> {
  const {uuid} = address;
  const id = uuid ?? NEW;
  const reading = getReading(address);
  const getSaved = (state: RootState) =>
    getAddressState(state).addresses.find(
      ({address: saved}) => getReading(saved) === reading && (!uuid || uuid === saved.uuid),
    )?.address;

  const mayAsk = yield* call(mayBegin, addressChanges, id);
  // An earlier try may have saved it, although its answer was lost.
  const saved = yield* select(getSaved);
  if (saved || !mayAsk) {
    return saved;
  }
  const {isMade, answer} = yield* change(
    {id, title: describe(text, address), facts: {reading}},
    ask,
  );
  return isMade ? (answer ?? (yield* select(getSaved))) : undefined;
}

/** Saves the form, which then closes, unless the user has left it. */
function* saveForm(work: () => SagaGenerator<AddressMX | undefined>) {
  const form = getCurrentScreen();
  yield* executeWhileMarked(actions.setAddressIsLoading, () =>
    duringSession(function* () {
      const saved = yield* call(work);
      if (saved && isInFront(form)) {
        yield* put(actions.setAddress(saved));
        closeForm();
      }
    }),
  );
}

function* createAddress({payload: address}: ReturnType<typeof actions.postAddress>) {
  yield* call(saveForm, () =>
    save('address_change_add', address, function* () {
      return requireMembers(yield* requireAnswer(api.postAddress, address), 'address').address;
    }),
  );
}

function* editAddress({payload: address}: ReturnType<typeof actions.updateAddress>) {
  yield* call(saveForm, () =>
    save('address_change_edit', address, function* () {
      yield* apiSaga(api.updateAddress, address);
      return address;
    }),
  );
}

function* removeAddress({payload: uuid}: ReturnType<typeof actions.deleteAddress>) {
  const {addresses} = yield* select(getAddressState);
  const removed = addresses.find(({address}) => address.uuid === uuid)?.address;
  const title = describe('address_change_delete', removed ?? {});
  yield* executeWhileMarked(actions.setAddressIsLoading, () =>
    duringSession(() => change({id: uuid, title}, () => apiSaga(api.deleteAddress, uuid))),
  );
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
    const {places} = yield* race({
      places: requireAnswer(api.autocompleteAddress, input, session),
      hasLeft: call(screenIsLeft),
    });
    if (places) {
      yield* put(actions.setSuggestedAddresses(places));
    }
  } catch (error) {
    yield* put(actions.suggestionsError(getErrorMessage(error)));
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

export function* addressSaga() {
  yield* all([
    followDoubts(addressChanges),
    takeEvery(actions.getAddresses, fetchAddresses),
    takeLeading(actions.postAddress, createAddress),
    takeLeading(actions.updateAddress, editAddress),
    takeLeading(actions.deleteAddress, removeAddress),
    takeLatest(actions.getSuggestedAddresses, fetchAutocompleteAddresses),
    takeLatest(actions.getGoogleAddress, fetchGoogleAddress),
  ]);
}
