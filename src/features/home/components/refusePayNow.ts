import type {ScreenToast} from '#/components/messages/toastMessage';
import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';

/** Long enough to read why. */
export const TOAST_DELAY_MS = 4000;

/** Reports a press on something that requires credit, and returns a toast that says why. */
export function refusePayNow(merchantName: string): ScreenToast {
  storeReference.dispatch(
    emitAnalyticEventAction({name: 'PAY_NOW_ONLY_TOAST_ERROR', params: {merchantName}}),
  );
  return {
    type: 'warning',
    toastMessage: {message: translate('search_screen_card_tooltip', {merchantName}), count: 1},
  };
}
