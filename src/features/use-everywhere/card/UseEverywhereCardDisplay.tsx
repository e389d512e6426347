import {StyleSheet, Text, View} from 'react-native';
import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {CardBackground} from '#/components/virtual-card/CardBackground';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {CardChip} from '#/svg/marks/CardChip';
import {MastercardMark} from '#/svg/marks/MastercardMark';
import {TavuMark} from '#/svg/marks/TavuMark';
import {colors, shadows, spacing} from '#/theme/theme';
import {CardDetailsWithCopyToClipboard} from './CardDetailsWithCopyToClipboard';

export type CardFaceType = 'virtual' | 'physical';

type UseEverywhereCardDisplayProps = {
  type: CardFaceType;
  /** If missing, the card shows no number or other data. */
  card?: UseEverywhereCard | null;
  isLocked?: boolean;
  hasOrderedPhysicalCard?: boolean;
  showSettings?: boolean;
  goToSettings?: (isVirtualCard: boolean) => void;
  onInfoIconClick?: (isVirtualCard: boolean) => void;
};

/**
 * The front of one of the user's cards. While the card is locked, nothing on it can be revealed or copied.
 */
export function UseEverywhereCardDisplay({
  type,
  card,
  isLocked = false,
  hasOrderedPhysicalCard = false,
  showSettings = false,
  goToSettings,
  onInfoIconClick,
}: UseEverywhereCardDisplayProps) {
  const isVirtual = type === 'virtual';
  const hasChip = !isVirtual && (card || hasOrderedPhysicalCard);
  return (
    // The key changes when the card is replaced. This remounts the values, so that they are masked again.
    <View key={card?.cardNumber.value} style={styles.card}>
      <CardBackground design={isVirtual ? 'blue' : 'black'} />
      <View style={styles.top}>
        <TavuMark size={32} />
        {isLocked && <Icon color={colors.surface} name="lock" />}
      </View>
      {hasChip && (
        <View style={styles.chip}>
          <CardChip />
        </View>
      )}
      {card && (
        <CardDetailsWithCopyToClipboard
          isLocked={isLocked}
          title={translate('use_everywhere_card_number')}
          valueWithMask={card.cardNumber}
        />
      )}
      <View style={styles.bottom}>
        {card && (
          <>
            <CardDetailsWithCopyToClipboard
              isLocked={isLocked}
              title={translate('use_everywhere_card_expiry')}
              valueWithMask={card.validDate}
            />
            <CardDetailsWithCopyToClipboard
              isLocked={isLocked}
              title={translate('use_everywhere_cvv')}
              valueWithMask={card.cvv2}
            />
          </>
        )}
        <View style={styles.mark}>
          <MastercardMark size={40} />
        </View>
      </View>
      {isLocked && <View style={styles.veil} />}
      {showSettings && goToSettings && (
        <MultiplatformPressable onPress={() => goToSettings(isVirtual)} style={styles.corner}>
          <Text style={styles.settings}>{translate('account_settings_screen_header')}</Text>
        </MultiplatformPressable>
      )}
      {onInfoIconClick && (
        <MultiplatformPressable
          accessibilityLabel={translate(
            isVirtual ? 'ue_modal_details_vc_title' : 'ue_modal_details_pc_title',
          )}
          onPress={() => onInfoIconClick(isVirtual)}
          style={styles.corner}
        >
          <Icon color={colors.surface} name="info" />
        </MultiplatformPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    minHeight: 224,
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing2x,
    overflow: 'hidden',
    boxShadow: shadows.card,
  },
  top: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  chip: {position: 'absolute', top: '38%', right: '8%'},
  bottom: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing2x,
  },
  mark: {marginLeft: 'auto'},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(196, 196, 196, 0.3)'},
  corner: {
    position: 'absolute',
    top: spacing.spacing1x,
    right: spacing.spacing1x,
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  settings: {
    ...textStyles.badge,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacingThreeQuartersx,
    borderRadius: spacing.spacing2x,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
});
