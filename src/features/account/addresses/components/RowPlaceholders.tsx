import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {spacing} from '#/theme/theme';

/** Holds the place of a list that is on its way. */
export function RowPlaceholders({rowHeight}: {rowHeight: number}) {
  return (
    <View style={styles.rows}>
      {[1, 2, 3].map(row => (
        <FadingPlaceholder key={row} style={[styles.row, {height: rowHeight}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {gap: spacing.spacingOneAndHalfx},
  row: {borderRadius: spacing.spacing1x},
});
