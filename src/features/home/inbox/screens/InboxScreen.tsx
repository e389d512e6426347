import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {NoticeActionBar} from '#/components/messages/NoticeActionBar';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {getInboxResponse} from '../actions';
import {InboxNotifications} from '../components/InboxNotifications';

export function InboxScreen() {
  const {errorMessage, isAwaitingNetworkRequest, notifications} = useSelector(
    ({inbox}: RootState) => inbox,
  );
  const loanNotice = useSelector(({bootstrap}: RootState) => bootstrap.payload?.paymentWarning);
  const dispatch = useDispatch();
  const load = () => dispatch(getInboxResponse());

  useOnOpening(load);

  const isEmpty = notifications.length === 0;
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {loanNotice && (
          <NoticeActionBar
            action={{
              type: loanNotice.actionType ?? '',
              label: loanNotice.actionLabel,
              payload: null,
            }}
            subtitle={loanNotice.description ?? ''}
            title={loanNotice.title ?? ''}
          />
        )}
        {isEmpty && isAwaitingNetworkRequest ? (
          <PlaceholderRows heights={[96, 96, 96]} />
        ) : isEmpty && errorMessage ? (
          <ErrorScreen canRetry errorMessage={errorMessage} onRetry={load} />
        ) : (
          <>
            {errorMessage && (
              <RetryNotice
                isLoading={isAwaitingNetworkRequest}
                message={errorMessage}
                onRetry={load}
              />
            )}
            <InboxNotifications notifications={notifications} />
          </>
        )}
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: spacing.spacing2x,
    paddingHorizontal: spacing.gutter,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing3x,
  },
});
