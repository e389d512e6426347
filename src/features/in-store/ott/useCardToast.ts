import {useEffect, useRef} from 'react';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/**
 * Returns a function that shows a toast with a new card's debt. The app can't tell whether the card was used,
 * so the toast closes when `place` changes or the screen closes.
 */
export function useCardToast(place = '') {
  const toast = useRef<Toast>(null);
  const hide = () => toast.current && hideToasts(toast.current);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clean-up has to run when the place changes
  useEffect(() => () => void hide(), [place]);
  return (debt: string, title = translate('card_ready')) => {
    hide();
    toast.current = {type: 'success', title, text: debt};
    showToast(toast.current);
  };
}
