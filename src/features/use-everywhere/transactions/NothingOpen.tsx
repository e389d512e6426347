import {StyleSheet, View} from 'react-native';
import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors} from '#/theme/theme';

/** Stands in for a purchase or a statement that a link has opened before anything was fetched. */
export const NothingOpen = () => (
  <View style={styles.screen}>
    <EmptyState
      actionText={translate('use_everywhere_physical_finalize')}
      onAction={() => navigate({routeName: 'UseEverywhere'})}
      title={translate('use_everywhere_none_open')}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
