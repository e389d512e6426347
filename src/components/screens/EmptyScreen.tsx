import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {colors} from '#/theme/theme';

/** A whole screen that has nothing to show, and the way on from there. */
export const EmptyScreen = (props: EmptyStateProps) => (
  <SafeAreaView style={styles.screen}>
    <EmptyState {...props} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
