import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';

/** For somebody whom a link has led here before they chose a merchant. */
export function NoMerchant() {
  return (
    <SafeAreaView style={styles.screen}>
      <EmptyState
        actionText={translate('repayment_empty_payments_go_home')}
        onAction={() => navigate({routeName: 'Home'})}
        title={translate('in_store_find_a_store')}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
