import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

export type PaymentDetailsProps = {label: string; value: string};

/** A label with its value below. */
export function PaymentDetails({label, value}: PaymentDetailsProps) {
  return (
    <View style={styles.detail}>
      <Text style={textStyles.caption}>{label}</Text>
      <Text style={textStyles.title}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({detail: {flexShrink: 1, gap: spacing.spacingQuarterx}});
