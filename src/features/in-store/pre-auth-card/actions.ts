import {createAction} from '@reduxjs/toolkit';
import type {PreAuthCard} from '#/api/types/inStore';

export const getPreAuthCardDetails = createAction('preAuthCard/GET_PRE_AUTH_CARD_DETAILS');
/** Adds the card with this uuid to the phone's wallet. Without a uuid, the card is fetched first. */
export const tokenizePreAuthCard = createAction<string | undefined>('preAuthCard/TOKENIZE_CARD');
/** Checks whether the phone's wallet has a card with these last four digits. */
export const checkIfPreAuthCardTokenized = createAction<string>(
  'preAuthCard/CHECK_IF_CARD_TOKENIZED',
);

export const setPreAuthCardDetails = createAction<PreAuthCard>(
  'preAuthCard/SET_PRE_AUTH_CARD_DETAILS',
);
export const setIsLoading = createAction<boolean>('preAuthCard/SET_IS_LOADING');
export const setPreAuthIsTokenized = createAction<boolean>('preAuthCard/SET_IS_TOKENIZED');
