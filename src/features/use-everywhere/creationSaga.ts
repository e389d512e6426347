import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, handleApiError, requireAnswer, requireMembers, toApiError} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {all, call, put, type SagaGenerator, select, takeLatest, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {refreshLoans} from '#/credit/refreshCredit';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '#/platform/notificationPermission';
import {validatePin} from '#/session/pin-lock/saga';
import * as actions from './actions';
import {fetchUseEverywhereDetails} from './dataSaga';
import {carryOut, load, unlessLeft} from './requests';
import {returnToCards} from './returnToCards';

const getFlowType = ({useEverywhere}: RootState) => useEverywhere.createCardFlowType;

function* fetchContract() {
  const answer = yield* requireAnswer(api.getUseEverywhereContract);
  const contract = requireMembers(answer, 'contractUrl');
  yield* put(actions.setUseEverywhereContractDetails(contract));
  return contract;
}

function* openContract() {
  const cardType = yield* select(getFlowType);
  navigate({routeName: 'UseEverywhereContract', params: {cardType}});
}

function* showUEContract() {
  yield* call(carryOut, function* () {
    const contract = yield* unlessLeft(fetchContract);
    if (contract?.isAlreadySigned) {
      yield* call(fetchCreateUseEverywhereAccount);
    } else if (contract) {
      yield* call(openContract);
    }
  });
}

function* fetchUseEverywhereContract() {
  yield* call(openContract);
  yield* load('contractDetails', fetchContract);
}

/** The account also works without the card, so an error is shown but the flow continues. */
function* createUseEverywhereVirtualCard() {
  yield* call(carryOut, function* () {
    yield* apiSaga(api.createUseEverywhereVirtualCard);
    // Home and the payments tab show the card's balance too.
    yield* call(refreshLoans);
  });
}

function* checkNotificationPermission(): SagaGenerator<NotificationPermissionStatus> {
  try {
    return yield* call(notificationPermission.check);
  } catch (error) {
    reportError(error);
    return 'granted';
  }
}

function* startVirtualCardCreationFlow() {
  yield* call(carryOut, function* () {
    yield* call(createUseEverywhereVirtualCard);
    // The cards would offer to create one for as long as they don't know of it.
    yield* call(fetchUseEverywhereDetails);
    const permission = yield* call(checkNotificationPermission);
    yield* call(returnToCards);
    if (permission !== 'granted') {
      const params = {screen: 'UseEverywhere', permission} as const;
      navigate({routeName: 'NotificationPrompt', params});
    }
  });
  yield* put(actions.setAccountCreationPin(''));
}

function* fetchCreateUseEverywhereAccount() {
  yield* call(carryOut, function* () {
    const flowType = yield* select(getFlowType);
    try {
      yield* apiSaga(api.createUseEverywhereAccount);
    } catch (error) {
      handleApiError(toApiError(error));
      return;
    }
    if (flowType === actions.UseEverywhereCardType.PHYSICAL) {
      yield* call(createUseEverywhereVirtualCard);
      navigate({routeName: 'UseEverywhereOrderPhysicalCard'});
    } else {
      yield* call(startVirtualCardCreationFlow);
    }
  });
}

const emit = (name: PlainEventName) => put(emitAnalyticEventAction({name}));

function* finalizePinEntry({payload: pin}: PayloadAction<string>) {
  const isCorrect = yield* call(validatePin, pin);
  yield* emit('USE_EVERYWHERE_PIN_ATTEMPT');
  if (isCorrect) {
    yield* emit('USE_EVERYWHERE_PIN_SUCCESS');
    yield* put(actions.setErrorMessage(''));
    yield* call(startVirtualCardCreationFlow);
  } else {
    yield* emit('USE_EVERYWHERE_PIN_FAIL');
    yield* put(actions.setIncorrectPinAttempt());
  }
}

export function* creationSaga() {
  yield* all([
    takeLeading(actions.pullUEContract, showUEContract),
    takeLatest(actions.getUseEverywhereContract, fetchUseEverywhereContract),
    takeLeading(actions.createAccount, fetchCreateUseEverywhereAccount),
    takeLeading(actions.completePinEntry, finalizePinEntry),
  ]);
}
