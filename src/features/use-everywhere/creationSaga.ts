import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, handleApiError, requireAnswer, requireMembers, toApiError} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {all, call, put, type SagaGenerator, select, takeLatest, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {refreshCredit} from '#/credit/refreshCredit';
import {
  type NotificationPermissionStatus,
  notificationPermission,
} from '#/platform/notificationPermission';
import {validatePin} from '#/session/pin-lock/saga';
import * as actions from './actions';
import {requestCard} from './cardRequests';
import {carryOut, insist, load, unlessLeft} from './requests';
import {returnToCards} from './returnToCards';

const getUseEverywhere = ({useEverywhere}: RootState) => useEverywhere;

function* fetchContract() {
  const answer = yield* requireAnswer(api.getUseEverywhereContract);
  const contract = answer.isAlreadySigned ? answer : requireMembers(answer, 'contractUrl');
  yield* put(actions.setUseEverywhereContractDetails(contract));
  return contract;
}

function* openContract() {
  const {createCardFlowType: cardType} = yield* select(getUseEverywhere);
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

/** There is only one, however often it is asked for. The flow goes on without it, too. */
function* createUseEverywhereVirtualCard() {
  yield* call(carryOut, function* () {
    yield* requestCard({id: 'virtualCard', title: 'use_everywhere_get_card'}, () =>
      apiSaga(api.createUseEverywhereVirtualCard),
    );
    // Home and the payments tab show the card's balance too.
    yield* call(refreshCredit);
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
    const permission = yield* call(checkNotificationPermission);
    const params = {screen: 'UseEverywhere', permission} as const;
    yield* returnToCards(
      permission === 'granted' ? undefined : {routeName: 'NotificationPrompt', params},
    );
  });
  yield* put(actions.setAccountCreationPin(''));
}

function* signContract() {
  yield* call(insist, () => apiSaga(api.createUseEverywhereAccount));
  const {contractDetails} = yield* select(getUseEverywhere);
  if (contractDetails) {
    const signedContract = {...contractDetails, isAlreadySigned: true};
    yield* put(actions.setUseEverywhereContractDetails(signedContract));
  }
}

function* fetchCreateUseEverywhereAccount() {
  yield* call(carryOut, function* () {
    const {createCardFlowType} = yield* select(getUseEverywhere);
    try {
      yield* call(signContract);
    } catch (error) {
      handleApiError(toApiError(error));
      return;
    }
    if (createCardFlowType === actions.UseEverywhereCardType.PHYSICAL) {
      yield* call(createUseEverywhereVirtualCard);
      yield* returnToCards({routeName: 'UseEverywhereOrderPhysicalCard'});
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
