import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {colors, shadows, spacing} from '#/theme/theme';

type ElevatedContainerProps = {children?: ReactNode; customStyles?: StyleProp<ViewStyle>};

export function ElevatedContainer({children, customStyles}: ElevatedContainerProps) {
  return <View style={[styles.card, customStyles]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    padding: spacing.gutter,
    borderRadius: spacing.spacing1x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
