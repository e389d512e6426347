import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type ButtonWithLeftTextProps = {leftText: string; buttonText: string; onPress: () => void};

export function ButtonWithLeftText({leftText, buttonText, onPress}: ButtonWithLeftTextProps) {
  return (
    <View style={styles.row}>
      <Text style={textStyles.body}>{leftText}</Text>
      <TextButton onPress={onPress} style={styles.button} text={buttonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingLeft: spacing.gutter,
    paddingVertical: spacing.spacingHalfx,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: customColors.greyBackground,
  },
  // Also where it goes below.
  button: {flexShrink: 1, marginLeft: 'auto'},
});
