import type {ReactNode} from 'react';
import {PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {spacing} from '#/theme/theme';

type WrappingRowProps = {
  /** An amount or a button. */
  end?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Words with something at their right. Where large letters leave them no room beside it, it goes below. */
export const WrappingRow = ({end, style, children}: WrappingRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.words}>{children}</View>
    {end ? <View style={styles.end}>{end}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacingOneAndHalfx,
    rowGap: spacing.spacingHalfx,
  },
  // If they could shrink as well as grow, a phone would never put the end below them.
  words: {
    flexGrow: 1,
    flexBasis: 88 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    gap: spacing.spacingQuarterx,
  },
  end: {maxWidth: '100%', marginLeft: 'auto'},
});
