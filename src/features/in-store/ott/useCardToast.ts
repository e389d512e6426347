import {useEffect, useRef} from 'react';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/**
 * Tells of a new card and its debt, for as long as the person stays in that place. Whether the shop was
 * paid with it, nobody tells the app.
 */
export function useCardToast(place = '') {
  const told = useRef<Toast>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when the place is left
  useEffect(
    () => () => {
      if (told.current) {
        hideToasts(told.current);
      }
    },
    [place],
  );
  return (debt: string, title = translate('card_ready')) => {
    told.current = {type: 'success', title, text: debt};
    showToast(told.current);
  };
}
