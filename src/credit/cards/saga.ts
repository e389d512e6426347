import type {PayloadAction} from '@reduxjs/toolkit';
import * as loansApi from '#/api/loans';
import * as api from '#/api/payments';
import {
  apiSaga,
  fetchRecord,
  getErrorMessage,
  requireResponse,
  storeResponse,
} from '#/api/requests';
import type {CardLink, PaymentCard} from '#/api/types/payments';
import {nameCard} from '#/components/cards/nameCard';
import {all, call, put, select, takeEvery, takeLeading} from '#/core/effects';
import {getCurrentScreen, goBackFrom, isInFront, type Screen} from '#/core/navigation';
import {restoreItem} from '#/core/restoreItem';
import type {RootState} from '#/core/state';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import {saveChange} from '#/session/saveChange';
import * as actions from '../actions';

const getTavuCards = () => storeResponse(actions.setCards, api.getCards);

/** Returns the cached debit cards, or undefined if they were never fetched. */
const getCachedCards = ({repayment, cachedRecords}: RootState) =>
  cachedRecords.debitCards?.isCached ? repayment.cards : undefined;

/**
 * Runs a request that saves a card or its link to a loan. If the user leaves the screen, the loading flag is
 * cleared and the request continues in the background.
 */
function* runSaveRequest(work: (screen: Screen) => Generator) {
  yield* put(actions.clearErrorMessage());
  yield* carryOut(
    {
      loadingFlag: actions.setIsSavingCard,
      setMessage: actions.setErrorMessage,
      hasLeft: untilScreenLeft,
    },
    work,
  );
}

function* createTavuCard({payload: card}: PayloadAction<object>) {
  const screen = getCurrentScreen();
  const add = function* (added: PaymentCard) {
    if (isInFront(screen)) {
      yield* put(actions.addCard(added));
    } else {
      // `addCard` would also select the new card, but the user may be paying with another one.
      const {cards} = yield* select(getRepayment);
      yield* put(actions.setCards([...cards.filter(({uuid}) => uuid !== added.uuid), added]));
    }
  };
  let knownUuids: string[] | undefined;
  yield* runSaveRequest(function* () {
    const added = yield* saveChange({
      // Add one card at a time. Otherwise, the check for one could find the other.
      subject: 'new card',
      value: JSON.stringify(card),
      *send() {
        knownUuids = (yield* select(getCachedCards))?.map(({uuid}) => uuid);
        return yield* requireResponse(api.createCardV2, card);
      },
      *isSaved() {
        const cards = yield* requireResponse(api.getCards);
        const saved = knownUuids && cards.find(({uuid}) => !knownUuids?.includes(uuid));
        if (saved) {
          yield* call(add, saved);
        }
        return saved !== undefined;
      },
      invalidates: ['debitCards'],
    });
    if (added) {
      yield* call(add, added);
    }
    goBackFrom(screen);
    showSuccessToast({title: translate('card_added')});
  });
}

/** Removes the card from the list immediately, and restores it if the request fails. */
function* removePaymentMethod({payload: cardUuid}: PayloadAction<string>) {
  const {cards: former} = yield* select(getRepayment);
  yield* put(actions.removeFromPaymentMethods(cardUuid));
  try {
    yield* saveChange({
      subject: `card ${cardUuid}`,
      value: 'removed',
      send: () => apiSaga(api.removePaymentMethod, cardUuid),
      *isSaved() {
        const cards = yield* requireResponse(api.getCards);
        return cards.every(({uuid}) => uuid !== cardUuid);
      },
      // The removed card may have paid for the late-fee protection. If so, the loan and the account show it.
      invalidates: ['debitCards', 'lateFeeProtection', 'loan', 'accountDetails'],
    });
  } catch (error) {
    const {cards} = yield* select(getRepayment);
    yield* put(actions.setCards(restoreItem(cards, former, cardUuid)));
    const name = former.filter(({uuid}) => uuid === cardUuid).map(nameCard);
    const title = [translate('remove_payment_method'), ...name].join(' ');
    showErrorToast({title, text: getErrorMessage(error)});
  }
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
  const {cardUuid, loanUuid} = payload;
  yield* runSaveRequest(function* (screen) {
    yield* saveChange({
      subject: `card of ${loanUuid}`,
      value: cardUuid,
      send: () => apiSaga(api.linkCardToLoan, payload),
      *isSaved() {
        const {overview} = yield* requireResponse(loansApi.getLoanDetails, loanUuid);
        return overview?.cardDetails?.uuid === cardUuid;
      },
      invalidates: ['loan'],
    });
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
