import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';
import {getVipPlusDetails} from '../../selectors';

/** Says why a screen has nothing to show, and leads to the person's subscription or account. */
export function MembershipNotice({title}: {title: string}) {
  const hasSubscription = Boolean(useSelector(getVipPlusDetails));
  return (
    <View style={styles.screen}>
      <EmptyState
        actionText={translate(hasSubscription ? 'account_settings_vip_plus' : 'account_title')}
        onAction={() => navigate({routeName: hasSubscription ? 'VipPlusSettings' : 'Account'})}
        title={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
