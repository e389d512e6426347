import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {colors} from '#/theme/theme';

/** A full screen for when there is nothing to show, with a button that leads on. */
export const EmptyScreen = (props: EmptyStateProps) => (
  <SafeAreaView style={styles.screen}>
    <EmptyState {...props} isScreen />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
