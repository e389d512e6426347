import {StyleSheet, Text, View} from 'react-native';
import type {AddressMX} from '#/api/types/address';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {FittingText} from '#/components/text/FittingText';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {getAddressLines} from '../getAddressLines';

type AddressItemProps = {
  title: string;
  address: AddressMX;
  /** Whether it is the user's default address. */
  showPredeterminedAddress?: boolean;
  isSelected?: boolean;
  isLast?: boolean;
};

/** An address to ship to, among others to choose from or on its own. */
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
      <Icon
        color={isSelected ? readableBlue : customColors.tertiaryText}
        name={isSelected ? 'circle-dot' : 'circle'}
        size={24}
      />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text style={[textStyles.bold, styles.title]}>{title}</Text>
          {showPredeterminedAddress && (
            <View style={styles.badgePlace}>
              <BadgeFrame style={styles.badge}>
                <FittingText style={[textStyles.badge, styles.badgeText]}>
                  {translate('address_predetermined')}
                </FittingText>
              </BadgeFrame>
            </View>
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
    gap: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: {borderColor: customColors.tavuBlue},
  last: {marginBottom: spacing.spacing1x},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  titleRow: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
  },
  title: {flexShrink: 1},
  // A long name wraps before the badge shrinks.
  badgePlace: {flexShrink: 0, maxWidth: '50%'},
  badge: {backgroundColor: readableBlue},
  badgeText: {color: customColors.white},
});
