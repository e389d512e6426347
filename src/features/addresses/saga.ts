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
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, navigationRef} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {isOld, whileTouching} from '#/core/upToDate';
import type {Undertaking} from '#/credit/under-way/actions';
import {followDoubts, mayBegin, type Outcome, undertake} from '#/credit/under-way/undertake';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import * as actions from './actions';
import {addressChanges, findSaved, getFingerprint} from './addressChanges';
import {fetchSavedAddresses} from './fetchSavedAddresses';
import {getAddressState} from './selectors';

/** A list that can't be fetched is told of by the screen that would show it. */
function* fetchAddresses() {
  yield* executeWhileMarked(actions.setAddressIsLoading, function* () {
    try {
      yield* call(fetchSavedAddresses);
    } catch (error) {
      yield* put(actions.addressesError(getErrorMessage(error)));
    }
  });
}

/** Closes the form, and with it the search from which it was opened. */
function closeForm() {
  const screenBelow = navigationRef.getRootState()?.routes.at(-2);
  if (screenBelow) {
    navigationRef.dispatch(StackActions.pop(screenBelow.name === 'AddressEntry' ? 2 : 1));
  }
}

const isBeingFetched = (state: RootState) =>
  isOld(state, 'addresses') && !getAddressState(state).addressesError;

function* listIsFetched() {
  if (yield* select(isBeingFetched)) {
    yield* take([actions.setAddresses.type, actions.addressesError.type]);
  }
}

/** Changes the list, and has it fetched anew. */
function* change<Answer>(
  undertaking: Omit<Undertaking, 'kind' | 'askedAt'>,
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Outcome<Answer>> {
  const outcome = yield* undertake(addressChanges, undertaking, () =>
    whileTouching(['addresses'], ask),
  );
  yield* call(listIsFetched);
  return outcome;
}

/** One new address at a time may be in doubt. */
const NEW = 'new';

const describe = (text: TranslationKey, {street, buildingNumber}: AddressMX) =>
  translate(text, {0: [street, buildingNumber].filter(Boolean).join(' ')});

/** Returns the address as it is saved then, or nothing while nobody can tell whether it is. */
function* save(
  title: string,
  address: AddressMX,
  uuid: string | undefined,
  ask: () => SagaGenerator<AddressMX>,
): SagaGenerator<AddressMX | undefined> {
  const fingerprint = getFingerprint(address);
  const subject = uuid ?? NEW;
  const mayAsk = yield* call(mayBegin, addressChanges, subject);
  const getSaved = (state: RootState) => findSaved(getAddressState(state).addresses, fingerprint);
  const saved = yield* select(getSaved);
  // The answer to an earlier try may have been lost.
  if (!mayAsk || (saved && !uuid)) {
    return saved;
  }
  const undertaking = {id: uuid ?? fingerprint, subject, title, facts: {fingerprint}};
  const {isMade, answer} = yield* change(undertaking, ask);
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
  const title = describe('address_change_add', address);
  yield* call(saveForm, () =>
    save(title, address, undefined, function* () {
      return requireMembers(yield* requireAnswer(api.postAddress, address), 'address').address;
    }),
  );
}

function* editAddress({payload: address}: ReturnType<typeof actions.updateAddress>) {
  const title = describe('address_change_edit', address);
  yield* call(saveForm, () =>
    save(title, address, address.uuid, function* () {
      yield* apiSaga(api.updateAddress, address);
      return address;
    }),
  );
}

function* removeAddress({payload: uuid}: ReturnType<typeof actions.deleteAddress>) {
  const {addresses} = yield* select(getAddressState);
  const address = addresses.find(entry => entry.address.uuid === uuid)?.address;
  const title = describe('address_change_delete', address ?? {});
  yield* executeWhileMarked(actions.setAddressIsLoading, () =>
    duringSession(() =>
      change({id: uuid, subject: uuid, title}, () => apiSaga(api.deleteAddress, uuid)),
    ),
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
    followDoubts(addressChanges),
    takeLatest(actions.getAddresses, fetchAddresses),
    takeLeading(actions.postAddress, createAddress),
    takeLeading(actions.updateAddress, editAddress),
    takeLeading(actions.deleteAddress, removeAddress),
    takeLatest(actions.getSuggestedAddresses, fetchAutocompleteAddresses),
    takeLatest(actions.getGoogleAddress, fetchGoogleAddress),
  ]);
}
