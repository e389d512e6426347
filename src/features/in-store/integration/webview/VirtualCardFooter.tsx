import {useFocusEffect} from '@react-navigation/native';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {VirtualCard} from '#/api/types/inStore';
import {IconButton} from '#/components/buttons/IconButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {useCopiedText} from '#/components/text/useCopiedText';
import {spellDigits} from '#/components/virtual-card/spellDigits';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import {navigateByName} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {preventScreenshots} from '#/platform/screenPrivacy';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {goToAmountEntryIfAllowed} from '../../ott/actions';
import {PageFooter} from './PageFooter';

/** The minimum height of the footer with the one-time card. */
const OTT_NAV_BAR_TOTAL_SPACE = 152;

type VirtualCardFooterProps = {
  virtualCard: VirtualCard;
  /** The amount that the card was created for, in cents. */
  orderAmount: string;
  /** The title of the screens that the footer opens. */
  ottFlowTitle: string;
  showPinkOtt: boolean;
};

/**
 * The footer of a merchant's page once there is a one-time card. The user can copy the card's details into
 * the checkout.
 */
export function VirtualCardFooter({
  virtualCard: {cardNumber, validDate, cvv2},
  orderAmount,
  ottFlowTitle: title,
  showPinkOtt,
}: VirtualCardFooterProps) {
  const {copiedText, copy} = useCopiedText();
  const dispatch = useDispatch();
  useFocusEffect(preventScreenshots);
  const shared = {selectedValue: copiedText, onPress: copy};
  return (
    <PageFooter height={OTT_NAV_BAR_TOTAL_SPACE}>
      <View style={styles.row}>
        <MultiplatformPressable
          onPress={() => navigateByName('OTTCardDetails', {title})}
          style={styles.explainer}
        >
          <View style={styles.face}>
            <TavuCardPrototype
              inCardDetails
              orderAmount={orderAmount}
              overrideLogosPx={20}
              showPinkOtt={showPinkOtt}
            />
          </View>
          <Text style={[textStyles.badge, styles.text]}>
            {translate('ott_card_details_explainer')}
          </Text>
          <Icon color={customColors.tavuBlue} name="eye" />
        </MultiplatformPressable>
        <IconButton
          color={customColors.tavuBlue}
          icon="pencil"
          label={translate('edit_ui')}
          onPress={() => dispatch(goToAmountEntryIfAllowed(title))}
        />
      </View>
      <View style={[styles.row, styles.details]}>
        <VirtualCardDetail {...shared} title={translate('ott_card_number')} value={cardNumber} />
        <VirtualCardDetail {...shared} title={translate('ott_card_expiry')} value={validDate} />
        <VirtualCardDetail {...shared} title={translate('ott_card_security_code')} value={cvv2} />
      </View>
    </PageFooter>
  );
}

type VirtualCardDetailProps = {
  title: string;
  value: string;
  /** The text that was copied last. */
  selectedValue?: string;
  onPress: (value: string) => void;
};

function VirtualCardDetail({title, value, selectedValue, onPress}: VirtualCardDetailProps) {
  return (
    <MultiplatformPressable
      accessibilityLabel={`${translate('copy_named', {0: title})}, ${spellDigits(value)}`}
      onPress={() => onPress(value)}
      style={styles.detail}
    >
      {value === selectedValue ? (
        <Text style={textStyles.caption}>{translate('ott_copy_to_clipboard')}</Text>
      ) : (
        <View style={styles.title}>
          <Text style={textStyles.caption}>{title}</Text>
          <Icon name="copy" size={12} />
        </View>
      )}
      <Text style={textStyles.bold}>{value}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
  explainer: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  text: {flex: 1},
  details: {
    flexWrap: 'wrap',
    padding: spacing.spacing1x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  face: {width: 72},
  // Wide enough for the message that the text was copied.
  detail: {minWidth: 54, minHeight: 44, flexGrow: 1, justifyContent: 'center'},
  title: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
});
