import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TouchDownPressable} from '#/components/buttons/TouchDownPressable';
import {spacing} from '#/theme/theme';

/** The size of the icon in a `HeaderBadge`. */
export const HEADER_ICON_SIZE = 17;

type HeaderBadgeProps = {label: string; onPress: () => void; children: ReactNode};

/** A round button in the coloured header of a tab. */
export function HeaderBadge({label, onPress, children}: HeaderBadgeProps) {
  return (
    <TouchDownPressable accessibilityLabel={label} onPress={onPress} style={styles.target}>
      <View style={styles.badge}>{children}</View>
    </TouchDownPressable>
  );
}

const styles = StyleSheet.create({
  // The touch target is larger than the visible button, so that the button is easier to hit.
  target: {width: 44, height: 44, marginRight: -7, alignItems: 'center', justifyContent: 'center'},
  badge: {
    width: 30,
    height: 30,
    borderRadius: spacing.spacing2x,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
});
