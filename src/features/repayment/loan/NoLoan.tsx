import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';

/** Stands in for the screens of a loan, which a link can open before any loan was. */
export function NoLoan() {
  return (
    <SafeAreaView style={styles.screen}>
      <EmptyState
        actionText={translate('loan_none_open_action')}
        description={translate('loan_none_open_description')}
        onAction={() => navigate({routeName: 'Repayment'})}
        title={translate('loan_none_open')}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
