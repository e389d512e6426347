import {StyleSheet} from 'react-native';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {colors, spacing} from '#/theme/theme';

type PlaceholderScreenProps = {
  /** The heights of the grey shapes that stand for the screen's parts. */
  heights: number[];
  /** Why the data could not be loaded. If missing, it is still loading. */
  failure?: {message: string; canRetry: boolean} | string | false | null;
  /** Fetches it again. */
  onRetry: () => void;
};

/** Shown until a screen's data is there. */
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
