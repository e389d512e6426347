import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {spacing} from '#/theme/theme';

type BadgeFrameProps = {
  /** The accessible name. Required if the badge shows no text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The pill shape of every badge, as wide as its text. */
export function BadgeFrame({accessibilityLabel, style, children}: BadgeFrameProps) {
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessible={!!accessibilityLabel}
      style={styles.place}
    >
      <View style={[styles.pill, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {minWidth: 20, flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  pill: {
    minHeight: 20,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacingHalfx,
    paddingHorizontal: spacing.spacing1x,
    overflow: 'hidden',
    borderRadius: 10,
  },
});
