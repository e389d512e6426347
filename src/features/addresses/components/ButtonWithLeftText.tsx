import {StyleSheet, Text} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type ButtonWithLeftTextProps = {leftText: string; buttonText: string; onPress: () => void};

export const ButtonWithLeftText = ({leftText, buttonText, onPress}: ButtonWithLeftTextProps) => (
  <WrappingRow end={<TextButton onPress={onPress} text={buttonText} />} style={styles.row}>
    <Text style={textStyles.body}>{leftText}</Text>
  </WrappingRow>
);

const styles = StyleSheet.create({
  row: {
    paddingLeft: spacing.gutter,
    paddingVertical: spacing.spacingHalfx,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: customColors.greyBackground,
  },
});
