import {Dimensions, StyleSheet, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {customColors, spacing} from '#/theme/theme';

const isSmall = Dimensions.get('window').height < 640;
const diameter = isSmall ? spacing.spacing2x : spacing.spacing3x;

export function IOSPinEntryIndicator({filled}: {filled: boolean}) {
  return <View style={[styles.dot, filled ? styles.filled : styles.empty]} />;
}

const styles = StyleSheet.create({
  dot: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    margin: isSmall ? spacing.spacingHalfx : spacing.spacing1x,
  },
  filled: {backgroundColor: readableBlue},
  empty: {
    backgroundColor: customColors.tavuLightGray,
    borderColor: customColors.white,
    borderWidth: diameter / 10,
  },
});
