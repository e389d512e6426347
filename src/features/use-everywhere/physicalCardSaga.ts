import {apiSaga, requireAnswer, requireMembers} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {all, call, delay, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {bootstrap} from '#/session/bootstrap/actions';
import * as actions from './actions';
import {fetchUseEverywhereDetails} from './dataSaga';
import {carryOut, load} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

/** How long the back end takes to return a new PIN. */
const PIN_CHANGE_MS = 1000;

/** Reloads the cards, so that they don't show the old number or PIN. */
export function* returnToChangedCard() {
  yield* put(bootstrap());
  yield* call(fetchUseEverywhereDetails);
  yield* call(returnToCards);
}

function* fetchAvailableNames() {
  yield* load(null, function* () {
    const answer = yield* requireAnswer(api.getAvailableCardholderNames);
    yield* put(actions.setAvailableNames(requireMembers(answer, 'names').names));
  });
}

function* fetchOrderCard() {
  yield* call(carryOut, function* () {
    const {name, pin} = (yield* select(getUseEverywhere)).physicalCardOrderDetails;
    const {address} = yield* select(getAddressState);
    if (!address) {
      throw new InvalidApplicationStateError('No address chosen');
    }
    yield* apiSaga(api.orderPhysicalCardWithPinBlock, {address, name, pin});
    yield* put(bootstrap());
    yield* put(actions.getUseEverywhereDetails());
    yield* call(returnToCards);
    navigate({routeName: 'UseEverywhereSuccessCardOrdered'});
  });
}

function* fetchChangePhysicalCardPin() {
  yield* call(carryOut, function* () {
    const {newPin} = yield* select(getUseEverywhere);
    yield* apiSaga(api.changePhysicalCardPin, newPin);
    yield* delay(PIN_CHANGE_MS);
    yield* call(returnToChangedCard);
    showSuccessToast({title: translate('use_everywhere_pin_changed')});
  });
}

function* fetchActivateCard() {
  yield* call(carryOut, function* () {
    const {activateCardNumber} = yield* select(getUseEverywhere);
    yield* apiSaga(api.activatePhysicalCard, activateCardNumber);
    yield* call(returnToChangedCard);
  });
}

function goOnWithAddress({payload: {addressType}}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.USE_EVERYWHERE) {
    navigate({routeName: 'UseEverywhereCardPinEntry'});
  }
}

export function* physicalCardSaga() {
  yield* all([
    takeEvery(confirmedAddress, goOnWithAddress),
    takeLatest(actions.getAvailableNames, fetchAvailableNames),
    takeLeading(actions.orderCard, fetchOrderCard),
    takeLeading(actions.changePhysicalCardPin, fetchChangePhysicalCardPin),
    takeLeading(actions.getActivateCard, fetchActivateCard),
  ]);
}
