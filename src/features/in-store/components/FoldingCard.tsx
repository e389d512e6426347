import {StyleSheet, Text, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {DownArrow, UpArrow} from '#/components/cards/listArrows';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {textStyles} from '#/components/text/textStyles';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

type FoldingCardProps = {
  icon: IconName;
  text: string;
  /** The text of the expanded card. Undefined while the card is collapsed. */
  explanation?: string;
};

/** A card that the user can expand. It is expanded if there is an `explanation`. */
export function FoldingCard({icon, text, explanation}: FoldingCardProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.row}>
        <Icon color={customColors.tavuBlue} name={icon} size={24} />
        <Text style={[textStyles.bold, styles.text]}>{text}</Text>
        {explanation ? <UpArrow /> : <DownArrow />}
      </View>
      {explanation && (
        <>
          <TavuDivider />
          <Text style={textStyles.caption}>{explanation}</Text>
        </>
      )}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {marginVertical: spacing.spacing1x, gap: spacing.spacingOneAndHalfx},
  row: {
    minHeight: spacing.spacing3x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  text: {flex: 1},
});
