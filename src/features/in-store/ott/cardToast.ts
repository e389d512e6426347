import type {Toast} from '#/components/messages/toastMessage';
import {translate} from '#/localisation/i18n';

export const TOAST_MS = 5000;

/** The card is there. Whether the shop was paid with it, nobody tells the app. */
export const tellNewCard = (debt: string, title = translate('card_ready')): Toast => ({
  type: 'success',
  toastMessage: {message: debt ? `${title}\n${debt}` : title, count: 0},
});
