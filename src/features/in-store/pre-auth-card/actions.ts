import {createAction} from '@reduxjs/toolkit';
import type {PreAuthCard} from '#/api/types/inStore';

export const getPreAuthCardDetails = createAction('preAuthCard/GET_PRE_AUTH_CARD_DETAILS');
/** Adds the card of this uuid to the phone's wallet. Without one, the card is fetched first. */
export const tokenizePreAuthCard = createAction<string | undefined>('preAuthCard/TOKENIZE_CARD');
/** Asks the phone's wallet for a card that ends in these four digits. */
export const checkIfPreAuthCardTokenized = createAction<string>(
  'preAuthCard/CHECK_IF_CARD_TOKENIZED',
);

export const setPreAuthCardDetails = createAction<PreAuthCard>(
  'preAuthCard/SET_PRE_AUTH_CARD_DETAILS',
);
export const setIsLoading = createAction<boolean>('preAuthCard/SET_IS_LOADING');
export const setPreAuthIsTokenized = createAction<boolean>('preAuthCard/SET_IS_TOKENIZED');
