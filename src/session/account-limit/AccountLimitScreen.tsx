import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {EmptyState} from '#/components/messages/EmptyState';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {AccountLevelListItem} from './AccountLevelListItem';
import {accountLimitLaunchVerifyIdentity} from './actions';

export function AccountLimitScreen() {
  const levels = useSelector(({accountLimit}: RootState) => accountLimit.accountLevels);
  const dispatch = useDispatch();
  const contactSupport = () => sendWhatsAppMessageOrEmail();
  return (
    <ScrollView contentContainerStyle={styles.levels}>
      {!levels?.length && (
        <EmptyState
          actionText={translate('ui_support')}
          onAction={contactSupport}
          title={translate('kyc_account_limit_unknown')}
        />
      )}
      {levels?.map(level => (
        <AccountLevelListItem
          key={level.title}
          level={level}
          contactSupport={contactSupport}
          verifyIdentity={() =>
            dispatch(accountLimitLaunchVerifyIdentity('WITH_CONFIRMATION_SCREEN'))
          }
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  levels: {gap: spacing.spacing2x, padding: spacing.spacing2x},
});
