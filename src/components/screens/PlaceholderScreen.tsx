import {StyleSheet} from 'react-native';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import type {Failure} from '#/core/failure';
import {colors, spacing} from '#/theme/theme';

type PlaceholderScreenProps = {
  /** The heights of the grey shapes, one for each part of the screen. */
  heights: number[];
  /** The error, if the data could not be loaded. Without an error, the data is still loading. */
  failure?: Failure | false | null;
  onRetry: () => void;
};

/** Shows grey shapes while the data of a screen loads. If that fails, shows the error and a retry button. */
export function PlaceholderScreen({heights, failure, onRetry}: PlaceholderScreenProps) {
  if (!failure) {
    return <PlaceholderRows heights={heights} style={styles.screen} />;
  }
  return (
    <ErrorScreen canRetry={failure.canRetry} errorMessage={failure.message} onRetry={onRetry} />
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, padding: spacing.gutter, backgroundColor: colors.background},
});
