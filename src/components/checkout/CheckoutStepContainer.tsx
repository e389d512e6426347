import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {customColors, spacing} from '#/theme/theme';

type CheckoutStepContainerProps = {children?: ReactNode; customStyle?: StyleProp<ViewStyle>};

/** The grey box around a step, a summary or a form. */
export function CheckoutStepContainer({children, customStyle}: CheckoutStepContainerProps) {
  return <View style={[styles.box, customStyle]}>{children}</View>;
}

const styles = StyleSheet.create({
  box: {
    padding: spacing.gutter,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: customColors.greyBackground,
  },
});
