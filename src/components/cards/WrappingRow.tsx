import type {ReactNode} from 'react';
import {PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {spacing} from '#/theme/theme';

type WrappingRowProps = {
  /** An element at the right, such as an amount or a button. */
  end?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A text with an element at its right. If a large font leaves no space there, the element wraps below the
 * text.
 */
export const WrappingRow = ({end, style, children}: WrappingRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.text}>{children}</View>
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
  // No `flexShrink`, because phones would then squeeze the text instead of wrapping `end` below it.
  text: {
    flexGrow: 1,
    flexBasis: 88 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    gap: spacing.spacingQuarterx,
  },
  end: {maxWidth: '100%', marginLeft: 'auto'},
});
