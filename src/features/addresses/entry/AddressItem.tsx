import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import type {AddressMX} from '#/api/types/address';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {ChoiceMark} from '#/components/cards/ChoiceMark';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {getAddressLines} from '#/localisation/getAddressLines';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type AddressItemProps = {
  title: string;
  address: AddressMX;
  /** Whether to mark the address as the user's default address. */
  showPredeterminedAddress?: boolean;
  isSelected?: boolean;
  isLast?: boolean;
};

/** An address, shown alone or as an option in a list. */
export function AddressItem({
  title,
  address,
  showPredeterminedAddress = false,
  isSelected = false,
  isLast = false,
}: AddressItemProps) {
  return (
    <ElevatedContainer
      customStyles={[styles.card, isSelected && styles.selected, isLast && styles.last]}
    >
      <ChoiceMark isChosen={isSelected} />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text style={textStyles.bold}>{title}</Text>
          {showPredeterminedAddress && (
            <BadgeFrame style={styles.badge}>
              <Text style={[textStyles.badge, styles.badgeText]}>
                {translate('address_predetermined')}
              </Text>
            </BadgeFrame>
          )}
        </View>
        <Text style={textStyles.body}>{getAddressLines(address).slice(0, 3).join('\n')}</Text>
      </View>
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: {borderColor: customColors.tavuBlue},
  last: {marginBottom: spacing.spacing1x},
  // With large fonts, the texts wrap below the selection mark.
  texts: {
    flexGrow: 1,
    flexBasis: 88 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    gap: spacing.spacingQuarterx,
  },
  titleRow: {
    minHeight: 24,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.spacing1x,
  },
  badge: {backgroundColor: readableBlue},
  badgeText: {flexShrink: 1, color: customColors.white},
});
