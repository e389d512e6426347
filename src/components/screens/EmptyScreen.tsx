import {StyleSheet} from 'react-native';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {SafeScreen} from '#/components/screens/SafeScreen';

/** A full screen for when there is nothing to show, with a button that leads on. */
export const EmptyScreen = (props: EmptyStateProps) => (
  <SafeScreen style={styles.screen}>
    <EmptyState {...props} isScreen />
  </SafeScreen>
);

const styles = StyleSheet.create({
  screen: {justifyContent: 'center'},
});
