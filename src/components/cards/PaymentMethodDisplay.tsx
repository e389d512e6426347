import type {ReactElement} from 'react';
import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

type PaymentMethodDisplayProps = {
  title?: string;
  value: string;
  icon?: ReactElement;
  hideBorder?: boolean;
};

/** Shows a payment method, such as a card. Can't be pressed. */
export function PaymentMethodDisplay({
  title = '',
  value,
  icon,
  hideBorder = false,
}: PaymentMethodDisplayProps) {
  return (
    <View style={[styles.row, !hideBorder && styles.box]}>
      {icon}
      <View style={styles.texts}>
        {title !== '' && <Text style={textStyles.caption}>{title}</Text>}
        <Text style={textStyles.bold}>{value}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacingOneAndHalfx,
    rowGap: spacing.spacingHalfx,
  },
  box: {
    padding: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderRadius: spacing.spacing1x,
    borderColor: readableBlue,
    backgroundColor: colors.surface,
  },
  texts: {flexGrow: 1, flexBasis: 88 * PixelRatio.getFontScale(), maxWidth: '100%'},
});
