import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {showWarningToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/** Explains why a card that requires credit doesn't open, and logs the press. */
export function showCardTooltip(merchantName: string) {
  storeReference.dispatch(
    emitAnalyticEventAction({name: 'PAY_NOW_ONLY_TOAST_ERROR', params: {merchantName}}),
  );
  showWarningToast({title: translate('search_screen_card_tooltip', {merchantName})});
}
