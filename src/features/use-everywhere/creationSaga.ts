import type {PayloadAction} from '@reduxjs/toolkit';
import {UnexpectedError} from '#/api/errors';
import {apiSaga, handleApiError, requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {checkNotificationPermission} from '#/core/checkNotificationPermission';
import {all, call, put, select, takeLatest, takeLeading} from '#/core/effects';
import {navigate, type Screen} from '#/core/navigation';
import {showSuccessToast} from '#/core/toasts';
import {unlessLeft} from '#/core/untilScreenLeft';
import {translate} from '#/localisation/i18n';
import {validatePin} from '#/session/pin-lock/saga';
import * as actions from './actions';
import {changeVirtualCard, fetchForScreen, runUserRequest} from './requests';
import {returnToCards} from './returnToCards';
import {getUseEverywhere} from './selectors';

function* fetchContract() {
  const contract = yield* requireResponse(api.getUseEverywhereContract);
  if (!contract.isAlreadySigned && !contract.contractUrl) {
    throw new UnexpectedError();
  }
  yield* put(actions.setUseEverywhereContractDetails(contract));
  return contract;
}

function* openContract() {
  const {createCardFlowType: cardType} = yield* select(getUseEverywhere);
  navigate({routeName: 'UseEverywhereContract', params: {cardType}});
}

function* showUEContract(request: {type: string}) {
  yield* runUserRequest(request, function* (form) {
    const contract = yield* unlessLeft(fetchContract);
    if (contract?.isAlreadySigned) {
      yield* call(openAccount, form);
    } else if (contract) {
      yield* call(openContract);
    }
  });
}

function* fetchUseEverywhereContract(request: {type: string}) {
  yield* call(openContract);
  yield* fetchForScreen(request, fetchContract);
}

/**
 * Creates the virtual card, unless the user already has one. Then opens `next` or the cards, even if the
 * request has failed.
 */
function* createUseEverywhereVirtualCard(form: Screen, next?: Parameters<typeof navigate>[0]) {
  let isCreated = false;
  try {
    yield* changeVirtualCard(() => apiSaga(api.createUseEverywhereVirtualCard));
    isCreated = true;
  } catch (error) {
    handleApiError(error);
  }
  if (!returnToCards(form, next) && isCreated) {
    showSuccessToast({title: translate('use_everywhere_virtual_ready')});
  }
}

function* startVirtualCardCreationFlow(form: Screen) {
  const permission = yield* call(checkNotificationPermission);
  const params = {screen: 'UseEverywhere', permission} as const;
  yield* createUseEverywhereVirtualCard(
    form,
    permission === 'granted' ? undefined : {routeName: 'NotificationPrompt', params},
  );
  yield* put(actions.setAccountCreationPin(''));
}

function* signContract() {
  yield* apiSaga(api.createUseEverywhereAccount);
  const {contractDetails} = yield* select(getUseEverywhere);
  if (contractDetails) {
    const signedContract = {...contractDetails, isAlreadySigned: true};
    yield* put(actions.setUseEverywhereContractDetails(signedContract));
  }
}

function* openAccount(form: Screen) {
  const {createCardFlowType} = yield* select(getUseEverywhere);
  yield* call(signContract);
  if (createCardFlowType === actions.UseEverywhereCardType.PHYSICAL) {
    yield* createUseEverywhereVirtualCard(form, {routeName: 'UseEverywhereOrderPhysicalCard'});
  } else {
    yield* call(startVirtualCardCreationFlow, form);
  }
}

function* fetchCreateUseEverywhereAccount(request: {type: string}) {
  yield* runUserRequest(request, openAccount);
}

const emit = (name: PlainEventName) => put(emitAnalyticEventAction({name}));

function* finalizePinEntry(request: PayloadAction<string>) {
  const isCorrect = yield* call(validatePin, request.payload);
  yield* emit('USE_EVERYWHERE_PIN_ATTEMPT');
  if (isCorrect) {
    yield* emit('USE_EVERYWHERE_PIN_SUCCESS');
    yield* put(actions.setErrorMessage(''));
    yield* runUserRequest(request, startVirtualCardCreationFlow);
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
