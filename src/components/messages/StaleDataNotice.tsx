import {useEffect, useEffectEvent, useState} from 'react';
import {PixelRatio, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {type CachedRecord, recordsOutdated} from '#/core/cachedRecords';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {useIsFetching, useIsStale} from '#/core/useIsStale';
import {translate} from '#/localisation/i18n';

/** Most refetches take less time, and then need no notice. */
const SLOW_REFETCH_MS = 3000;
/** By then a toast about the change itself has been read. */
const DOUBT_NOTICE_DELAY_MS = 8000;

const TOAST_HEIGHT = 80;

interface OldNoticeProps {
  records: CachedRecord[];
  /** Whether a request that changes them is unconfirmed. */
  isUnconfirmed?: boolean;
}

/**
 * Shows a toast while the records on the screen are stale, with a spinner while they are refetched.
 * Belongs at the end of the scrolling content, where it adds the space to scroll the last row clear of the
 * toast. An unconfirmed request can take a day, so its toast disappears by itself.
 */
export function StaleDataNotice({records, isUnconfirmed = false}: OldNoticeProps) {
  const isInFront = useIsCurrentScreen();
  const isStale = useIsStale(...records) && isInFront;
  const isRefetching = useIsFetching(...records);
  const [isSlow, setIsSlow] = useState(false);
  const [hasSpace, setHasSpace] = useState(false);
  const dispatch = useDispatch();

  useEffect(() => {
    if (isStale) {
      const timer = setTimeout(() => setIsSlow(true), SLOW_REFETCH_MS);
      return () => {
        clearTimeout(timer);
        setIsSlow(false);
      };
    }
  }, [isStale]);

  const show = useEffectEvent((options: Partial<Toast>) => {
    const toast: Toast = {
      type: 'warning',
      title: translate('up_to_date_old'),
      text: translate('up_to_date_refresh'),
      onPress() {
        setIsSlow(true);
        // Fetching the bootstrap payload also looks for what became of unconfirmed requests.
        dispatch(recordsOutdated(isUnconfirmed ? [...records, 'bootstrap'] : records));
      },
      ...options,
    };
    showToast(toast);
    return () => hideToasts(toast);
  });

  const isNoticeShown = isStale && isSlow;
  useEffect(() => {
    if (isNoticeShown) {
      // Stays afterwards: without it, a page that is scrolled to its end would move.
      setHasSpace(true);
      return show({
        duration: Infinity,
        ...(isRefetching && {
          text: translate('up_to_date_refreshing'),
          isLoading: true,
          onPress: undefined,
        }),
      });
    }
  }, [isNoticeShown, isRefetching]);

  const isDoubtful = isUnconfirmed && isInFront && !isStale;
  useEffect(() => {
    if (isDoubtful) {
      let hide = () => {};
      const timer = setTimeout(() => {
        hide = show({});
      }, DOUBT_NOTICE_DELAY_MS);
      return () => {
        clearTimeout(timer);
        hide();
      };
    }
  }, [isDoubtful]);

  return hasSpace && <View style={{height: TOAST_HEIGHT * PixelRatio.getFontScale()}} />;
}
