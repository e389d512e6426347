import {StyleSheet, Text, View} from 'react-native';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type CheckoutStepWithValuesProps = {
  leftSideTitle: string;
  leftSideValue: string;
  rightSideTitle?: string;
  rightSideValue?: string;
};

/** A grey box with a title and a value, or with two of them side by side. */
export function CheckoutStepWithValues({
  leftSideTitle,
  leftSideValue,
  rightSideTitle,
  rightSideValue,
}: CheckoutStepWithValuesProps) {
  return (
    <CheckoutStepContainer customStyle={styles.box}>
      <View style={styles.side}>
        <Text style={textStyles.caption}>{leftSideTitle}</Text>
        <Text style={textStyles.title}>{leftSideValue}</Text>
      </View>
      {rightSideTitle && (
        <View style={[styles.side, styles.rightSide]}>
          <Text style={[textStyles.caption, styles.right]}>{rightSideTitle}</Text>
          <Text style={[textStyles.title, styles.right]}>{rightSideValue}</Text>
        </View>
      )}
    </CheckoutStepContainer>
  );
}

const styles = StyleSheet.create({
  box: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing2x},
  side: {flexShrink: 1, gap: spacing.spacingHalfx},
  // Keeps the second value on the right, even if it wraps below the first one.
  rightSide: {marginLeft: 'auto'},
  right: {textAlign: 'right'},
});
