import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import {NoticeActionBar} from '#/components/messages/NoticeActionBar';
import type {RootState} from '#/core/state';
import {colors, spacing} from '#/theme/theme';
import {NoMerchant} from './NoMerchant';

const getPayload = ({bootstrap}: RootState) => bootstrap.payload;

/** Explains why the user can't buy anything now, and offers a way to resolve this. */
export function InterstitialBlockedScreen() {
  const {interventionState, paymentWarning} = useSelector(getPayload) ?? {};
  if (!interventionState && !paymentWarning) {
    return <NoMerchant />;
  }
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.screen}>
      <NoticeActionBar
        action={{type: paymentWarning?.actionType ?? '', label: paymentWarning?.actionLabel}}
        subtitle={interventionState?.body ?? paymentWarning?.description ?? ''}
        title={interventionState?.title ?? paymentWarning?.title ?? ''}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.background},
  content: {padding: spacing.gutter},
});
