import {StyleSheet, View} from 'react-native';
import {customColors, sizes, spacing} from '#/theme/theme';

export function CardSectionDivider() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: {
    height: sizes.borderWidthThin,
    marginTop: spacing.spacing3x,
    marginHorizontal: spacing.homeScreenPadding,
    backgroundColor: customColors.tavuLightGray,
  },
});
