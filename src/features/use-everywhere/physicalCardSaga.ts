import {apiSaga, requireAnswer, requireMembers} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {all, call, delay, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getCurrentScreen, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {whileTouching} from '#/core/upToDate';
import {whileMarked} from '#/core/whileMarked';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import {tellFailure} from '#/session/tellFailure';
import * as actions from './actions';
import {requestCard} from './cardRequests';
import {carryOut, insist, load} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

/** How long the back end takes to return a new PIN. */
const PIN_CHANGE_MS = 1000;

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
    const isOrdered = yield* requestCard(
      {id: 'physicalCard', title: 'physical_card_order_cta'},
      () => apiSaga(api.orderPhysicalCardWithPinBlock, {address, name, pin}),
    );
    if (isOrdered) {
      yield* returnToCards({routeName: 'UseEverywhereSuccessCardOrdered'});
    }
  });
}

function* fetchChangePhysicalCardPin() {
  yield* call(carryOut, function* () {
    const {newPin} = yield* select(getUseEverywhere);
    yield* whileTouching(['ownCards', 'bootstrap'], function* () {
      yield* call(insist, () => apiSaga(api.changePhysicalCardPin, newPin));
      yield* delay(PIN_CHANGE_MS);
    });
    yield* call(returnToCards);
    showSuccessToast({title: translate('use_everywhere_pin_changed')});
  });
}

function* activateCard() {
  const {activateCardNumber} = yield* select(getUseEverywhere);
  yield* put(actions.setActivationError(''));
  const isActive = yield* requestCard({id: 'activation', title: 'ue_card_settings_activate'}, () =>
    apiSaga(api.activatePhysicalCard, activateCardNumber),
  );
  if (isActive) {
    yield* call(returnToCards);
  }
}

function* fetchActivateCard() {
  const form = getCurrentScreen();
  yield* whileMarked(
    actions.setIsLoading,
    () => duringSession(activateCard),
    error => tellFailure(error, form, actions.setActivationError),
  );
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
