import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {spacing} from '#/theme/theme';
import {MAX_PAYMENTS_IN_TAB_BAR} from './TabViewScreen';

/** Holds the place of the two lists of payments. */
export function PaymentsPlaceholder() {
  return (
    <View style={styles.rows}>
      {Array.from({length: MAX_PAYMENTS_IN_TAB_BAR + 1}, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all rows are the same
        <FadingPlaceholder key={row} style={styles.row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {gap: spacing.spacing2x},
  row: {height: 46, borderRadius: spacing.spacing1x},
});
