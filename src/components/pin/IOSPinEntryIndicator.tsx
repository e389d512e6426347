import {Dimensions, StyleSheet, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {customColors, spacing} from '#/theme/theme';

const isSmallScreen = Dimensions.get('window').height < 640;
const dotDiameter = isSmallScreen ? spacing.spacing2x : spacing.spacing3x;

export function IOSPinEntryIndicator({filled}: {filled: boolean}) {
  return <View style={[styles.dot, filled ? styles.filled : styles.empty]} />;
}

const styles = StyleSheet.create({
  dot: {
    width: dotDiameter,
    height: dotDiameter,
    borderRadius: dotDiameter / 2,
    margin: isSmallScreen ? spacing.spacingHalfx : spacing.spacing1x,
  },
  filled: {backgroundColor: readableBlue},
  empty: {
    backgroundColor: customColors.tavuLightGray,
    borderColor: customColors.white,
    borderWidth: dotDiameter / 10,
  },
});
