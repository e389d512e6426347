import {useEffect, useRef} from 'react';
import {hideToasts, showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';

/**
 * Tells of a new card and its debt, for as long as the person stays in that place. Whether the shop was
 * paid with it, nobody tells the app.
 */
export function useCardToast(place = '') {
  const isTold = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when the place is left
  useEffect(
    () => () => {
      if (isTold.current) {
        isTold.current = false;
        hideToasts();
      }
    },
    [place],
  );
  return (debt: string, title = translate('card_ready')) => {
    isTold.current = true;
    showSuccessToast({title, text: debt});
  };
}
