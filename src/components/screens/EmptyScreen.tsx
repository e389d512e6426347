import {StyleSheet} from 'react-native';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {SafeScreen} from '#/components/screens/SafeScreen';

/** An `EmptyState` that fills the screen. */
export const EmptyScreen = (props: EmptyStateProps) => (
  <SafeScreen style={styles.screen}>
    <EmptyState {...props} isScreen />
  </SafeScreen>
);

const styles = StyleSheet.create({
  screen: {justifyContent: 'center'},
});
