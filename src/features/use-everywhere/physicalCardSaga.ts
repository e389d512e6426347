import {apiSaga, requireAnswer, requireMembers} from '#/api/requests';
import type {AddressMX} from '#/api/types/address';
import type {CardShippingInfo} from '#/api/types/useEverywhere';
import * as api from '#/api/useEverywhere';
import {all, call, delay, put, select, takeEvery, takeLatest, takeLeading} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {touched} from '#/core/upToDate';
import {confirmedAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState} from '#/features/addresses/selectors';
import {getPlaceLines} from '#/localisation/getAddressLines';
import {translate} from '#/localisation/i18n';
import * as actions from './actions';
import {newCard, requestCard} from './cardRequests';
import {createWishStep, type FulfilWish} from './cardWishes';
import {carryOut, load} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

/** How long the back end takes to return a new PIN. */
const PIN_CHANGE_MS = 1000;

function* fetchAvailableNames(request: {type: string}) {
  yield* load(request, function* () {
    const answer = yield* requireAnswer(api.getAvailableCardholderNames);
    yield* put(actions.setAvailableNames(requireMembers(answer, 'names').names));
  });
}

/** What is known of a delivery before the back end has told of it. */
function describeDelivery(address: AddressMX): CardShippingInfo {
  const [line1 = '', line2 = '', line3 = ''] = getPlaceLines(address);
  return {
    action: {type: 'PHYSICAL_CARD_SHIPPING_DETAILS', label: ''},
    estimatedDeliveryDate: {label: '', value: ''},
    statusDescription: {value: translate('use_everywhere_order_card_success')},
    address: {
      label: translate('use_everywhere_physical_address'),
      value: {line1, line2, line3, line4: ''},
    },
  };
}

function* fetchOrderCard(request: {type: string}) {
  yield* carryOut(request, function* (form) {
    const {name, pin} = (yield* select(getUseEverywhere)).physicalCardOrderDetails;
    const {address} = yield* select(getAddressState);
    if (!address) {
      throw new InvalidApplicationStateError('No address chosen');
    }
    const isOrdered = yield* requestCard(
      {
        id: 'physicalCard',
        title: 'physical_card_order_cta',
        outcome: {cardShippingInfoContainer: describeDelivery(address)},
      },
      () => apiSaga(api.orderPhysicalCardWithPinBlock, {address, name, pin}),
    );
    if (!isOrdered) {
      return;
    }
    if (yield* call(returnToCards, form)) {
      navigate({routeName: 'UseEverywhereSuccessCardOrdered'});
    } else {
      showSuccessToast({title: translate('use_everywhere_order_card_success')});
    }
  });
}

function* changePin(request: {type: string}, fulfil: FulfilWish) {
  const {details, newPin: pin} = yield* select(getUseEverywhere);
  yield* fulfil(request, {
    cardKey: details?.physicalCard?.key,
    change: {pin},
    *ask() {
      yield* apiSaga(api.changePhysicalCardPin, pin);
      yield* delay(PIN_CHANGE_MS);
    },
    *next(form) {
      yield* put(touched(['bootstrap']));
      yield* call(returnToCards, form);
      showSuccessToast({title: translate('use_everywhere_pin_changed')});
    },
  });
}

function* fetchActivateCard(request: {type: string}) {
  yield* carryOut(
    request,
    function* (form) {
      const {activateCardNumber} = yield* select(getUseEverywhere);
      const isActive = yield* requestCard(
        {
          id: 'activation',
          title: 'ue_card_settings_activate',
          outcome: {physicalCard: newCard, cardShippingInfoContainer: null},
        },
        () => apiSaga(api.activatePhysicalCard, activateCardNumber),
      );
      if (isActive) {
        yield* call(returnToCards, form);
        showSuccessToast({title: translate('ue_card_settings_state_active')});
      }
    },
    actions.setActivationError,
  );
}

function goOnWithAddress({payload: {addressType}}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.USE_EVERYWHERE) {
    navigate({routeName: 'UseEverywhereCardPinEntry'});
  }
}

export function* physicalCardSaga() {
  const fulfil = createWishStep();
  yield* all([
    takeEvery(confirmedAddress, goOnWithAddress),
    takeLatest(actions.getAvailableNames, fetchAvailableNames),
    takeLeading(actions.orderCard, fetchOrderCard),
    takeLatest(actions.changePhysicalCardPin, request => changePin(request, fulfil)),
    takeLeading(actions.getActivateCard, fetchActivateCard),
  ]);
}
