import type {PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/payments';
import {apiSaga, executeSaga, fetchRecord, requireResponse, storeResponse} from '#/api/requests';
import type {CardLink} from '#/api/types/payments';
import {invalidateAfter} from '#/core/cachedRecords';
import {all, call, put, select, takeEvery, takeLeading} from '#/core/effects';
import {goBackFrom} from '#/core/navigation';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {getRepayment} from '#/credit/selectors';
import {carryOut} from '#/session/carryOut';
import * as actions from '../actions';

const getTavuCards = () => storeResponse(actions.setCards, api.getCards);

/**
 * Options of `carryOut` for saving a card or its link to a loan. If the user leaves the screen, the request
 * continues, but its loading flag is cleared.
 */
const finishInBackground = {
  loadingFlag: actions.setIsSavingCard,
  setMessage: actions.setErrorMessage,
  hasLeft: untilScreenLeft,
};

function* createTavuCard({payload: card}: PayloadAction<object>) {
  yield* put(actions.clearErrorMessage());
  yield* carryOut(finishInBackground, function* (screen) {
    const added = yield* invalidateAfter(['debitCards'], () =>
      requireResponse(api.createCardV2, card),
    );
    yield* put(actions.addCard(added));
    goBackFrom(screen);
  });
}

/** Removes the card from the list immediately. If the request fails, the refetched list contains it again. */
function* removePaymentMethod({payload: cardUuid}: PayloadAction<string>) {
  yield* put(actions.removeFromPaymentMethods(cardUuid));
  yield* executeSaga(() =>
    // The removed card may have paid for the late-fee protection. If so, the loan and the account show it.
    invalidateAfter(['debitCards', 'lateFeeProtection', 'loan', 'accountDetails'], () =>
      apiSaga(api.removePaymentMethod, cardUuid),
    ),
  );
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

/** Links a debit card to a loan, and shows it on the loan immediately. */
function* linkNewCardToLoan({payload}: PayloadAction<CardLink>) {
  yield* put(actions.clearErrorMessage());
  yield* carryOut(finishInBackground, function* (screen) {
    yield* invalidateAfter(['loan'], () => apiSaga(api.linkCardToLoan, payload));
    yield* call(showNewCard, payload);
    goBackFrom(screen);
  });
}

export function* debitCardSaga() {
  yield* all([
    takeEvery(actions.getCards, request => fetchRecord('debitCards', getTavuCards, request)),
    takeLeading(actions.createCard, createTavuCard),
    takeEvery(actions.disablePaymentMethod, removePaymentMethod),
    takeLeading(actions.linkCardToLoan, linkNewCardToLoan),
  ]);
}
