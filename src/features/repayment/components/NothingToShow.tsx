import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';

type NothingToShowProps = {title: string; description: string};

/** Fills a screen that has nothing to show, and leads to the payments. */
export function NothingToShow({title, description}: NothingToShowProps) {
  return (
    <SafeAreaView style={styles.screen}>
      <EmptyState
        actionText={translate('loan_none_open_action')}
        description={description}
        onAction={() => navigate({routeName: 'Repayment'})}
        title={title}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
