import {apiSaga, requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, delay, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import {fetchForScreen, runUserRequest} from './requests';
import {returnToCards} from './returnToCards';
import {getUseEverywhere} from './selectors';

/** How long it takes after a change of the PIN until the back end returns the new one. */
const PIN_CHANGE_MS = 1000;

function* fetchAvailableNames(request: {type: string}) {
  yield* fetchForScreen(request, function* () {
    const {names} = yield* requireResponse(api.getAvailableCardholderNames);
    yield* put(actions.setAvailableNames(names));
  });
}

function* fetchOrderCard(request: {type: string}) {
  yield* runUserRequest(request, function* (form) {
    const {name, pin} = (yield* select(getUseEverywhere)).physicalCardOrderDetails;
    const {address} = yield* select(getAddressState);
    if (!address) {
      throw new InvalidApplicationStateError('No address chosen');
    }
    yield* invalidateAfter(['card', 'bootstrap'], () =>
      apiSaga(api.orderPhysicalCardWithPinBlock, {address, name, pin}),
    );
    if (!returnToCards(form, {routeName: 'UseEverywhereSuccessCardOrdered'})) {
      showSuccessToast({title: translate('use_everywhere_order_card_success')});
    }
  });
}

function* changePin(request: {type: string}) {
  yield* runUserRequest(request, function* (form) {
    const {newPin: pin} = yield* select(getUseEverywhere);
    yield* invalidateAfter(['card', 'bootstrap'], function* () {
      yield* apiSaga(api.changePhysicalCardPin, pin);
      yield* delay(PIN_CHANGE_MS);
    });
    returnToCards(form);
    showSuccessToast({title: translate('use_everywhere_pin_changed')});
  });
}

function* fetchActivateCard(request: {type: string}) {
  yield* runUserRequest(
    request,
    function* (form) {
      const {activateCardNumber} = yield* select(getUseEverywhere);
      yield* invalidateAfter(['card', 'bootstrap'], () =>
        apiSaga(api.activatePhysicalCard, activateCardNumber),
      );
      if (!returnToCards(form)) {
        showSuccessToast({title: translate('ue_card_settings_state_active')});
      }
    },
    actions.setActivationError,
  );
}

function continueWithAddress({payload: {addressType}}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.USE_EVERYWHERE) {
    navigate({routeName: 'UseEverywhereCardPinEntry'});
  }
}

export function* physicalCardSaga() {
  yield* all([
    takeEvery(confirmedAddress, continueWithAddress),
    takeLatest(actions.getAvailableNames, fetchAvailableNames),
    takeLeading(actions.orderCard, fetchOrderCard),
    takeLeading(actions.changePhysicalCardPin, changePin),
    takeLeading(actions.getActivateCard, fetchActivateCard),
  ]);
}
