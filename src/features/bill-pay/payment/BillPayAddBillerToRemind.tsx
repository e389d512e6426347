import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

interface BillPayAddBillerToRemindProps {
  onPress: () => void;
  isSelected: boolean;
  productTitle: string;
  accountNumber: string;
}

/** Offers to save the biller, so that the user is reminded of its next bill. */
export function BillPayAddBillerToRemind({
  onPress,
  isSelected,
  productTitle,
  accountNumber,
}: BillPayAddBillerToRemindProps) {
  return (
    <MultiplatformPressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
    >
      <ElevatedContainer customStyles={[styles.card, isSelected && styles.selected]}>
        <Icon
          color={isSelected ? readableBlue : customColors.lightGray}
          name={isSelected ? 'check-circle' : 'circle'}
          size={24}
        />
        <View style={styles.texts}>
          <Text style={textStyles.bold}>{productTitle}</Text>
          <Text style={textStyles.body}>
            {translate('add_biller_to_remind_account_label')}: {accountNumber}
          </Text>
        </View>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: {borderColor: readableBlue},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
});
