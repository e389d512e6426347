import {useEffect, useRef} from 'react';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/**
 * Returns a function that shows a toast with the purchase that a new card is for. The toast closes when
 * `place` changes or the user leaves the screen.
 */
export function useCardToast(place = '') {
  const toast = useRef<Toast>(null);
  const hide = () => toast.current && hideToasts(toast.current);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clean-up has to run when the place changes
  useEffect(() => () => void hide(), [place]);
  return (purchase: string, title = translate('card_ready')) => {
    hide();
    toast.current = {type: 'success', title, text: purchase};
    showToast(toast.current);
  };
}
