import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

type PaymentMethodDisplayProps = {
  title?: string;
  value: string;
  icon?: ReactElement;
  hideBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A payment method, such as a card, that can't be pressed itself. */
export function PaymentMethodDisplay({
  title = '',
  value,
  icon,
  hideBorder = false,
  containerStyle,
}: PaymentMethodDisplayProps) {
  return (
    <View style={[styles.row, !hideBorder && styles.box, containerStyle]}>
      {icon}
      <View style={styles.texts}>
        {title !== '' && <Text style={textStyles.caption}>{title}</Text>}
        <Text style={textStyles.bold}>{value}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  box: {
    padding: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderRadius: spacing.spacing1x,
    borderColor: readableBlue,
    backgroundColor: colors.surface,
  },
  texts: {flexShrink: 1},
});
