import type {PayloadAction} from '@reduxjs/toolkit';
import * as loansApi from '#/api/loans';
import * as api from '#/api/payments';
import {apiSaga, requireAnswer} from '#/api/requests';
import type {CardLink} from '#/api/types/payments';
import {all, call, put, select, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, navigateBack} from '#/core/navigation';
import {putBack} from '#/core/putBack';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {bringUpToDate, whileTouching} from '#/core/upToDate';
import {translate} from '#/localisation/i18n';
import {changeAndLook} from '#/session/changeAndLook';
import {getAccountDetails} from '#/session/handover';
import * as actions from '../actions';
import {fetchPart, withBusyMark} from '../busySteps';

const getRepayment = ({repayment}: RootState) => repayment;

function* fetchCards() {
  yield* put(actions.setCards(yield* requireAnswer(api.getCards)));
}

function* getTavuCards() {
  yield* bringUpToDate('debitCards', () => fetchPart('debitCards', fetchCards));
}

/** Without a list from before, nobody can tell which card is new. */
const getKnownCards = ({repayment, upToDate}: RootState) =>
  upToDate.debitCards?.isHeld ? repayment.cards : undefined;

function* createTavuCard({payload: card}: PayloadAction<object>) {
  const screen = getCurrentScreen();
  const known = (yield* select(getKnownCards))?.map(({uuid}) => uuid);
  const save = function* () {
    yield* put(actions.addCard(yield* requireAnswer(api.createCardV2, card)));
  };
  const isSaved = function* () {
    const cards = yield* requireAnswer(api.getCards);
    const saved = known && cards.find(({uuid}) => !known.includes(uuid));
    if (saved) {
      yield* put(actions.addCard(saved));
    }
    return saved !== undefined;
  };
  yield* call(withBusyMark, function* () {
    yield* whileTouching(['debitCards'], () =>
      changeAndLook(`save ${JSON.stringify(card)}`, save, isSaved),
    );
    if (isInFront(screen)) {
      navigateBack();
    }
    showSuccessToast({title: translate('card_added')});
  });
}

/** The card leaves the list at once, and comes back to its place when it could not be removed. */
function* removePaymentMethod({payload: cardUuid}: PayloadAction<string>) {
  const {cards: former} = yield* select(getRepayment);
  yield* put(actions.removeFromPaymentMethods(cardUuid));
  const remove = () => apiSaga(api.removePaymentMethod, cardUuid);
  const isRemoved = function* () {
    const cards = yield* requireAnswer(api.getCards);
    return cards.every(({uuid}) => uuid !== cardUuid);
  };
  yield* call(withBusyMark, function* () {
    try {
      yield* whileTouching(['debitCards', 'lateFeeProtection', 'loan'], () =>
        changeAndLook(`remove ${cardUuid}`, remove, isRemoved),
      );
      // It may have been the one that protects from late fees, which the account tells.
      yield* put(getAccountDetails());
    } catch (error) {
      const {cards} = yield* select(getRepayment);
      yield* put(actions.setCards(putBack(cards, former, cardUuid)));
      throw error;
    }
  });
}

function* showNewCard({cardUuid, loanUuid}: CardLink) {
  const {cards, loanDetails, selectedLoanUuid} = yield* select(getRepayment);
  const card = cards.find(({uuid}) => uuid === cardUuid);
  if (loanDetails && selectedLoanUuid === loanUuid && card) {
    const {brand, lastFourDigits: lastFour, uuid} = card;
    const overview = {...loanDetails.overview, cardDetails: {uuid, lastFour, brand}};
    yield* put(actions.setLoanDetailsResponse({...loanDetails, overview}));
  }
}

/** Shows the new card at once, even if the loan's details can't be reloaded. */
function* linkNewCardToLoan({payload}: PayloadAction<CardLink>) {
  const screen = getCurrentScreen();
  const link = () => apiSaga(api.linkCardToLoan, payload);
  const isLinked = function* () {
    const {overview} = yield* requireAnswer(loansApi.getLoanDetails, payload.loanUuid);
    return overview?.cardDetails?.uuid === payload.cardUuid;
  };
  yield* call(withBusyMark, function* () {
    yield* whileTouching(['loan'], () =>
      changeAndLook(`link ${payload.loanUuid} ${payload.cardUuid}`, link, isLinked),
    );
    yield* call(showNewCard, payload);
    if (isInFront(screen)) {
      navigateBack();
      yield* put(actions.getLoanDetails(payload.loanUuid));
    }
  });
}

/** The debit cards of the person, which pay what they owe. */
export function* debitCardSaga() {
  yield* all([
    takeEvery(actions.getCards, getTavuCards),
    takeLeading(actions.createCard, createTavuCard),
    takeEvery(actions.disablePaymentMethod, removePaymentMethod),
    takeLeading(actions.linkCardToLoan, linkNewCardToLoan),
  ]);
}
