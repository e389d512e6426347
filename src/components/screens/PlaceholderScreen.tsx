import {StyleSheet} from 'react-native';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {colors, spacing} from '#/theme/theme';

type PlaceholderScreenProps = {
  /** The heights of the grey shapes, one for each part of the screen. */
  heights: number[];
  /** Why the data could not be loaded. Without a failure, the data is still loading. */
  failure?: {message: string; canRetry: boolean} | string | false | null;
  onRetry: () => void;
};

/** Shown until the data of a screen has loaded. If that fails, shows the error. */
export function PlaceholderScreen({heights, failure, onRetry}: PlaceholderScreenProps) {
  if (!failure) {
    return <PlaceholderRows heights={heights} style={styles.screen} />;
  }
  const {message, canRetry} =
    typeof failure === 'string' ? {message: failure, canRetry: true} : failure;
  return <ErrorScreen canRetry={canRetry} errorMessage={message} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  screen: {flex: 1, padding: spacing.gutter, backgroundColor: colors.background},
});
