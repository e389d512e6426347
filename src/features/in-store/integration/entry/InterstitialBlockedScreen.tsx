import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import {NoticeActionBar} from '#/components/messages/NoticeActionBar';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';

const getPayload = ({bootstrap}: RootState) => bootstrap.payload;

/** Explains why the user can't buy anything now, and offers a way to resolve this. */
export function InterstitialBlockedScreen() {
  const {interventionState, paymentWarning} = useSelector(getPayload) ?? {};
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.screen}>
      {interventionState || paymentWarning ? (
        <NoticeActionBar
          action={{type: paymentWarning?.actionType ?? '', label: paymentWarning?.actionLabel}}
          subtitle={interventionState?.body ?? paymentWarning?.description ?? ''}
          title={interventionState?.title ?? paymentWarning?.title ?? ''}
        />
      ) : (
        <EmptyState title={translate('ott_education_success_title')} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.background},
  content: {padding: spacing.gutter},
});
