import {StyleSheet, View} from 'react-native';
import {customColors, sizes, spacing} from '#/theme/theme';

export function CardSectionDivider() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: {
    width: '90%',
    height: sizes.borderWidthThin,
    marginTop: spacing.spacing3x,
    alignSelf: 'center',
    backgroundColor: customColors.tavuLightGray,
  },
});
