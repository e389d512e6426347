import type {PayloadAction} from '@reduxjs/toolkit';
import {getPushProvisioningData} from '#/api/inStore';
import {apiSaga, reportUnlessApiError, requireResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {emitAnalyticEventAction} from '#/core/analytics';
import {fetchLatest, invalidateAfter, recordsChanged} from '#/core/cachedRecords';
import {
  all,
  buffers,
  call,
  eventChannel,
  put,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {showSuccessToast} from '#/core/toasts';
import {unlessLeft} from '#/core/untilScreenLeft';
import {tokenizePreAuthCard} from '#/features/in-store/pre-auth-card/actions';
import {translate} from '#/localisation/i18n';
import {checkCardTokenization, initiateAddToGoogleWallet, onWalletToken} from '#/platform/wallet';
import * as actions from './actions';
import {fetchDetails} from './dataSaga';
import {changeVirtualCard, runUserRequest} from './requests';
import {returnToCards} from './returnToCards';
import {getUseEverywhere} from './selectors';

/** Locks or unlocks a card. Its loading flag is set until the card details show the result. */
function* switchLock(request: PayloadAction<string>) {
  const cardKey = request.payload;
  const operation = actions.lockCard.match(request) ? api.lockVirtualCard : api.unLockVirtualCard;
  yield* runUserRequest(actions.lockLoadingKey(cardKey), function* () {
    try {
      yield* apiSaga(operation, cardKey);
    } catch (error) {
      yield* put(recordsChanged(['card']));
      throw error;
    }
    yield* fetchLatest('card', fetchDetails);
  });
}

function* fetchRequestNewCard(request: PayloadAction<string>) {
  const cardKey = request.payload;
  yield* runUserRequest(request, function* (form) {
    yield* changeVirtualCard(() => apiSaga(api.requestNewCard, cardKey));
    if (!returnToCards(form)) {
      showSuccessToast({title: translate('use_everywhere_virtual_ready')});
    }
  });
}

/** Opens the phone's wallet, in which the user adds the card. */
function* fetchTokenizeCard(request: PayloadAction<string>) {
  yield* runUserRequest(request, function* () {
    const card = yield* unlessLeft(() => requireResponse(getPushProvisioningData, request.payload));
    if (card) {
      initiateAddToGoogleWallet(card).catch(reportError);
    }
  });
}

function* setCardToken({
  payload: {useEverywhereCardUuid, token},
}: ReturnType<typeof actions.updateCardToken>) {
  try {
    yield* invalidateAfter(['card'], () =>
      apiSaga(api.updatePushProvisioningPayload, useEverywhereCardUuid, token),
    );
  } catch (error) {
    reportUnlessApiError(error);
  }
}

function* fetchIsCardTokenized({payload: lastFourDigits}: PayloadAction<string>) {
  try {
    yield* put(actions.setIsTokenized(yield* call(checkCardTokenization, lastFourDigits)));
  } catch (error) {
    reportError(error);
    yield* put(actions.setIsTokenized(false));
  }
}

const watchWalletTokens = () => eventChannel<string>(onWalletToken, buffers.sliding(1));

/**
 * Reports the token that the phone's wallet creates for a card. The wallet doesn't return which card the
 * token is for, so the app uses the card that the user has added last.
 */
function* reportWalletToken(action: PayloadAction<string | undefined>) {
  const useEverywhereCardUuid = action.payload;
  if (!actions.tokenizeCard.match(action) || !useEverywhereCardUuid) {
    return;
  }
  const tokens = yield* call(watchWalletTokens);
  try {
    const token = yield* take(tokens);
    yield* put(emitAnalyticEventAction({name: 'RECEIVED_GOOGLE_WALLET_TOKEN_ID'}));
    yield* put(actions.updateCardToken({useEverywhereCardUuid, token}));
    const {details} = yield* select(getUseEverywhere);
    yield* put(actions.isCardTokenized(details?.virtualCard?.cardNumber.value.slice(-4) ?? ''));
  } finally {
    tokens.close();
  }
}

export function* cardControlsSaga() {
  yield* all([
    takeEvery([actions.lockCard, actions.unlockCard], switchLock),
    takeLeading(actions.requestNewCard, fetchRequestNewCard),
    takeLatest([actions.tokenizeCard, tokenizePreAuthCard], reportWalletToken),
    takeLeading(actions.tokenizeCard, fetchTokenizeCard),
    takeLatest(actions.updateCardToken, setCardToken),
    takeLatest(actions.isCardTokenized, fetchIsCardTokenized),
  ]);
}
