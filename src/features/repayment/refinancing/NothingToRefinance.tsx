import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';

/** Stands in where there is no plan to choose or to confirm. */
export function NothingToRefinance() {
  return (
    <SafeAreaView style={styles.screen}>
      <EmptyState
        actionText={translate('loan_none_open_action')}
        description={translate('refinancing_none_description')}
        onAction={() => navigate({routeName: 'Repayment'})}
        title={translate('refinancing_none')}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
