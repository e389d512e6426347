import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {isWebAddress} from '#/components/web/handleUrlExternally';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {dismissInAppNotificaiton} from '#/features/home/deep-links/actions';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {type PageFailure, ScriptedPage} from '#/platform/ScriptedPage';
import {settings} from '#/platform/settings';
import {spacing} from '#/theme/theme';
import {PopupModal} from './PopupModal';

const DELAY_MS = 2000;

/** Shows a notice from the back end on top of the current screen, once per start of the app. */
export function InAppNotificationWrapper({children}: {children: ReactNode}) {
  const notification = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.inAppNotification,
  );
  const [isVisible, setIsVisible] = useState(false);
  const [isClosed, setIsClosed] = useState(false);
  const [progress, setProgress] = useState<number | null>(null);
  const dispatch = useDispatch();
  const notificationUuid = notification?.uuid ?? '';

  useEffect(() => {
    if (!notificationUuid || isClosed) {
      return;
    }
    const timer = setTimeout(() => {
      setIsVisible(true);
      const params = {notificationUuid};
      dispatch(emitAnalyticEventAction({name: 'IN_APP_NOTIFICATION_IMPRESSION', params}));
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isClosed, notificationUuid]);

  const report = (name: 'IN_APP_NOTIFICATION_CLICK' | 'IN_APP_NOTIFICATION_DISMISS') =>
    dispatch(emitAnalyticEventAction({name, params: {notificationUuid}}));

  function dismiss() {
    setIsVisible(false);
    setIsClosed(true);
    if (notificationUuid) {
      dispatch(dismissInAppNotificaiton(notificationUuid));
      report('IN_APP_NOTIFICATION_DISMISS');
    }
  }

  /** Dismisses a notice whose page has failed to load, so that it doesn't appear again at every start. */
  function dismissAfterError({address, description}: Pick<PageFailure, 'address' | 'description'>) {
    const params = {notificationUuid, errorDescription: description, errorUrl: address};
    dispatch(emitAnalyticEventAction({name: 'IN_APP_NOTIFICATION_ERROR', params}));
    dismiss();
  }

  function finishLoad(canRunScripts: boolean) {
    setProgress(null);
    // If the page can't run scripts, it has failed to load, or its links don't work.
    if (!canRunScripts) {
      dismissAfterError({address: notification?.contentUrl ?? '', description: 'Out of reach'});
    }
  }

  function mayOpen(address: string): boolean {
    if (!address.startsWith(settings.linkAddress)) {
      return isWebAddress(address);
    }
    attribution.openLink(address).catch(console.error);
    report('IN_APP_NOTIFICATION_CLICK');
    dismiss();
    return false;
  }

  return (
    <>
      {children}
      <ErrorBoundary isPart>
        <PopupModal
          accessibilityLabel={translate('in_app_notification_title')}
          content={
            <View style={styles.page}>
              <ScriptedPage
                address={notification?.contentUrl ?? ''}
                mayOpen={mayOpen}
                onError={dismissAfterError}
                onLoadEnd={finishLoad}
                onLoadProgress={setProgress}
                onLoadStart={() => setProgress(0)}
                title={translate('in_app_notification_title')}
              />
              {progress !== null && (
                <ProgressBarTavu customStyle={styles.progress} progress={progress} />
              )}
            </View>
          }
          onClose={dismiss}
          visible={isVisible}
        />
      </ErrorBoundary>
    </>
  );
}

const styles = StyleSheet.create({
  page: {aspectRatio: 0.6, maxHeight: '100%'},
  progress: {position: 'absolute', top: spacing.spacing2x, width: '87%'},
});
