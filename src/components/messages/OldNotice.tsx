import {useEffect, useEffectEvent, useReducer} from 'react';
import {useDispatch} from 'react-redux';
import {useIsScreenInFront} from '#/components/sheets/useIsScreenInFront';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {type KeptRecord, outdated} from '#/core/upToDate';
import {useIsOld} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';

/** By then a toast about the change itself has been read. */
const SLOW_REFRESH_MS = 8000;

interface OldNoticeProps {
  records: KeptRecord[];
  /** A change to them may still be on its way. */
  isInDoubt?: boolean;
}

/**
 * Tells that what the screen shows may have changed, until it was fetched anew. It takes no room there, so
 * that nothing moves under a finger. What is in doubt may be so for a day: that is told in passing.
 */
export function OldNotice({records, isInDoubt = false}: OldNoticeProps) {
  const isInFront = useIsScreenInFront();
  const isOld = useIsOld(...records);
  const [tries, countTry] = useReducer((count: number) => count + 1, 0);
  const dispatch = useDispatch();
  const tryAgain = useEffectEvent(() => {
    // What is in doubt is looked for whenever the bootstrap was fetched.
    dispatch(outdated(isInDoubt ? [...records, 'bootstrap'] : records));
    if (isOld) {
      countTry();
    }
  });
  const isWanted = isInFront && (isOld || isInDoubt);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told again when a try was in vain
  useEffect(() => {
    if (isWanted) {
      const toast: Toast = {
        type: 'warning',
        title: translate('up_to_date_old'),
        text: translate('up_to_date_refresh'),
        duration: isOld ? Infinity : undefined,
        onPress: () => tryAgain(),
      };
      const timer = setTimeout(() => showToast(toast), SLOW_REFRESH_MS);
      return () => {
        clearTimeout(timer);
        hideToasts(toast);
      };
    }
  }, [isWanted, isOld, tries]);
  return null;
}
