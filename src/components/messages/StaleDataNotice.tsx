import {useEffect, useEffectEvent, useState} from 'react';
import {PixelRatio, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {type CachedRecord, recordsOutdated} from '#/core/cachedRecords';
import {hideToasts, showToast, type Toast} from '#/core/toasts';
import {useIsFetching, useIsStale} from '#/core/useIsStale';
import {translate} from '#/localisation/i18n';

/** The notice only appears if a refetch takes longer than this. */
const SLOW_REFETCH_MS = 3000;
/**
 * The delay before a notice about an unconfirmed request. It leaves time to read the toast that reports the
 * request.
 */
const UNCONFIRMED_NOTICE_DELAY_MS = 8000;

const TOAST_HEIGHT = 80;

interface StaleDataNoticeProps {
  records: CachedRecord[];
  /** Whether a request that changes these records is unconfirmed, so that its outcome is unknown. */
  isUnconfirmed?: boolean;
}

/**
 * Shows a toast while the records on the screen are stale. Also shows it for a few seconds if the records are
 * fresh, but a request that changes them is unconfirmed. Place this component at the end of the scrolling
 * content. It adds space there, so that the toast doesn't cover the last row.
 */
export function StaleDataNotice({records, isUnconfirmed = false}: StaleDataNoticeProps) {
  const isCurrentScreen = useIsCurrentScreen();
  const isStale = useIsStale(...records) && isCurrentScreen;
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
      title: translate('stale_data'),
      text: translate('stale_data_refresh'),
      onPress() {
        setIsSlow(true);
        // Fetching the bootstrap payload also checks the outcome of unconfirmed requests.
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
      // Keep the space when the notice disappears. Otherwise a page that is scrolled to its end would jump.
      setHasSpace(true);
      return show({
        duration: Infinity,
        ...(isRefetching && {
          text: translate('stale_data_refreshing'),
          isLoading: true,
          onPress: undefined,
        }),
      });
    }
  }, [isNoticeShown, isRefetching]);

  const isOnlyUnconfirmed = isUnconfirmed && isCurrentScreen && !isStale;
  useEffect(() => {
    if (isOnlyUnconfirmed) {
      let hide = () => {};
      const timer = setTimeout(() => {
        hide = show({});
      }, UNCONFIRMED_NOTICE_DELAY_MS);
      return () => {
        clearTimeout(timer);
        hide();
      };
    }
  }, [isOnlyUnconfirmed]);

  return hasSpace && <View style={{height: TOAST_HEIGHT * PixelRatio.getFontScale()}} />;
}
