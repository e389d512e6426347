import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {showWarningToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/** Reports a press on something that requires credit, and says why it doesn't open. */
export function showCardTooltip(merchantName: string) {
  storeReference.dispatch(
    emitAnalyticEventAction({name: 'PAY_NOW_ONLY_TOAST_ERROR', params: {merchantName}}),
  );
  showWarningToast({title: translate('search_screen_card_tooltip', {merchantName})});
}
