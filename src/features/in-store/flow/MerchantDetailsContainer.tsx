import {useState} from 'react';
import {PixelRatio, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {BadgeType} from '#/api/types/badge';
import type {Icon} from '#/api/types/home';
import type {LabelledText} from '#/api/types/money';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {CardIcon} from '#/components/cards/CardIcon';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {TapToPayIllustration} from '#/svg/illustrations/TapToPayIllustration';
import {customColors, spacing} from '#/theme/theme';
import {VIPFinancingDetailsContainer, vipColor} from './VIPFinancingDetailsContainer';

type MerchantDetailsContainerProps = {
  merchantName: string;
  productIcon?: Icon | null;
  /**
   * If true, `maxNumberInstallmentsLabel` is shown below the name. Until it has loaded, a placeholder is
   * shown.
   */
  showEducation?: boolean;
  maxNumberInstallmentsLabel?: string;
  /** Whether the merchant is paid with a one-time card. If so, a picture of a card is shown. */
  isOTT?: boolean;
  inStore?: boolean;
  showPinkOtt?: boolean;
  badge?: BadgeType | null;
  /**
   * The two figures below the merchant's name, each with a label. Until they have loaded, placeholders are
   * shown.
   */
  bottomLeftLabel?: string;
  bottomLeftValue?: string;
  bottomRightLabel?: string;
  bottomRightValue?: string;
  /** The fee of each plan. The list opens when the user presses the figure on the right. */
  installmentsWithFee?: LabelledText[] | null;
};

/** A card with a merchant's name and two figures, such as the user's credit and the cost of a loan there. */
export function MerchantDetailsContainer({
  merchantName,
  productIcon,
  showEducation,
  maxNumberInstallmentsLabel,
  isOTT,
  inStore,
  showPinkOtt,
  badge,
  bottomLeftLabel,
  bottomLeftValue,
  bottomRightLabel,
  bottomRightValue,
  installmentsWithFee,
}: MerchantDetailsContainerProps) {
  const picture =
    inStore && devicePlatformIs('android') ? (
      <TapToPayIllustration height={60} width={75} />
    ) : (
      <TavuCardPrototype orderAmount="10000" showPinkOtt={showPinkOtt} />
    );
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.row}>
        <MerchantIcon icon={productIcon} />
        <View style={styles.name}>
          <Text style={textStyles.value}>{merchantName}</Text>
          {showEducation &&
            (maxNumberInstallmentsLabel ? (
              <Text style={textStyles.caption}>{maxNumberInstallmentsLabel}</Text>
            ) : (
              <FadingPlaceholder style={styles.captionPlaceholder} />
            ))}
        </View>
        {isOTT && picture}
      </View>
      <View style={[styles.row, styles.figures]}>
        {bottomLeftLabel ? (
          <Figure label={bottomLeftLabel} value={bottomLeftValue} />
        ) : (
          <FadingPlaceholder cycle={1000} style={styles.figurePlaceholder} />
        )}
        {bottomRightLabel && bottomRightValue ? (
          <Financing
            badge={badge}
            fees={installmentsWithFee ?? []}
            icon={productIcon}
            label={bottomRightLabel}
            value={bottomRightValue}
          />
        ) : (
          <FadingPlaceholder cycle={1000} style={styles.figurePlaceholder} />
        )}
      </View>
    </ElevatedContainer>
  );
}

type MerchantIconProps = {icon?: Icon | null; style?: ViewStyle};

export function MerchantIcon({icon, style = styles.icon}: MerchantIconProps) {
  const backgroundColor = icon?.backgroundColorHex ?? customColors.tavuBlue;
  return <CardIcon addBorder icon={icon?.imageUrl} imageStyle={[style, {backgroundColor}]} />;
}

type FigureProps = {label: string; value?: string; color?: string};

/** A value above its label. Coloured figures are aligned to the right. */
function Figure({label, value, color}: FigureProps) {
  const side = color ? styles.right : undefined;
  return (
    <View style={[styles.figure, !!color && styles.atEnd]}>
      {!!value && <Text style={[textStyles.value, side, !!color && {color}]}>{value}</Text>}
      <Text style={[textStyles.caption, side]}>{label}</Text>
    </View>
  );
}

type FinancingProps = LabelledText & {
  badge?: BadgeType | null;
  fees: LabelledText[];
  icon?: Icon | null;
};

/** The cost of a loan. If the cost depends on the plan, pressing it opens a list of all plans. */
function Financing({label, value, badge, fees, icon}: FinancingProps) {
  const [isListOpen, setIsListOpen] = useState(false);
  const isForVip = badge === 'VIP_WITH_ICON';
  const color = isForVip ? vipColor : readableBlue;
  if (fees.length === 0) {
    return isForVip ? (
      <VIPFinancingDetailsContainer badge={badge} label={label} value={value} />
    ) : (
      <Figure color={color} label={label} value={value} />
    );
  }
  return (
    <>
      <MultiplatformPressable
        aria-haspopup="dialog"
        onPress={() => setIsListOpen(true)}
        style={styles.target}
      >
        <Figure color={color} label={label} value={value} />
      </MultiplatformPressable>
      <BottomSheet
        isVisible={isListOpen}
        onCancel={() => setIsListOpen(false)}
        title={translate('interstitial_as_low_as')}
      >
        <View style={styles.sheetIcon}>
          <MerchantIcon icon={icon} />
        </View>
        {fees.map(fee => (
          <View key={fee.label} style={styles.fee}>
            <Text style={[textStyles.label, styles.feeLabel]}>{fee.label}</Text>
            <Text style={[textStyles.value, {color}]}>{fee.value}</Text>
          </View>
        ))}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  icon: {width: 56, height: 56, borderRadius: spacing.cardBorderRadius},
  // With a large system font, the picture of the card moves below the merchant's name.
  name: {
    flexGrow: 1,
    flexBasis: 90 * PixelRatio.getFontScale(),
    maxWidth: '100%',
    gap: spacing.spacingQuarterx,
  },
  captionPlaceholder: {width: '80%', height: 15, borderRadius: spacing.spacingHalfx},
  figures: {minHeight: 44, alignItems: 'flex-end', justifyContent: 'space-between'},
  figurePlaceholder: {width: '40%', height: 36, borderRadius: spacing.spacingHalfx},
  figure: {flexShrink: 1},
  atEnd: {marginLeft: 'auto'},
  right: {textAlign: 'right'},
  target: {minHeight: 44, marginLeft: 'auto', flexShrink: 1, justifyContent: 'center'},
  sheetIcon: {marginBottom: spacing.spacing1x},
  fee: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing2x,
  },
  feeLabel: {flex: 1},
});
