import {StyleSheet, Text, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type HorizontalActionBarProps = {
  leftTitle: string;
  leftContent: string;
  rightTitle: string;
  rightContent: string;
  onClick?: () => void;
  buttonText?: string;
};

/** A date and an amount, each with a label, and a button. */
export function HorizontalActionBar({
  leftTitle,
  leftContent,
  rightTitle,
  rightContent,
  onClick,
  buttonText = '',
}: HorizontalActionBarProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.row}>
        <View style={styles.left}>
          <Text style={textStyles.value}>{leftTitle}</Text>
          <Text style={textStyles.caption}>{leftContent}</Text>
        </View>
        <View style={styles.right}>
          <Text style={styles.amount}>{rightTitle}</Text>
          <Text style={textStyles.caption}>{rightContent}</Text>
        </View>
      </View>
      {onClick && <FlatButton onPress={onClick} text={buttonText} />}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  // If the text is too large for one row, the amount wraps below the date.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: spacing.spacing2x,
    rowGap: spacing.spacing1x,
  },
  left: {flexGrow: 1, maxWidth: '100%', gap: spacing.spacingHalfx},
  right: {marginLeft: 'auto', alignItems: 'flex-end', gap: spacing.spacingHalfx},
  amount: {...textStyles.figure, color: readableBlue},
});
