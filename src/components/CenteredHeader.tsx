import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {colors, customColors, secondaryFont, spacing} from '#/theme/theme';
import {FittingText} from './FittingText';

export enum CenteredHeaderVariant {
  DARK = 'DARK',
  LIGHT = 'LIGHT',
}

type CenteredHeaderProps = {
  text?: string;
  variant?: CenteredHeaderVariant;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  childrenLeft?: ReactNode;
  childrenRight?: ReactNode;
};

export function CenteredHeader({
  text = '',
  variant = CenteredHeaderVariant.DARK,
  containerStyles,
  textStyles,
  childrenLeft,
  childrenRight,
}: CenteredHeaderProps) {
  const hasSides = !!childrenLeft || !!childrenRight;
  return (
    <View style={[styles.row, hasSides && styles.withSides, containerStyles]}>
      <FittingText
        accessibilityRole="header"
        style={[styles.text, variant === CenteredHeaderVariant.LIGHT && styles.light, textStyles]}
      >
        {text}
      </FittingText>
      <View style={[styles.side, styles.left]}>{childrenLeft}</View>
      <View style={[styles.side, styles.right]}>{childrenRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  withSides: {paddingHorizontal: spacing.spacing12x},
  text: {...secondaryFont.medium, fontSize: 16, color: customColors.secondaryText},
  light: {color: colors.surface},
  side: {position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center'},
  left: {left: 0},
  right: {right: 0},
});
