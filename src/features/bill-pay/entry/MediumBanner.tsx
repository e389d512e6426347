import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';
import {openHub} from '../hub/openBill';

/** A banner that opens the bill-pay hub. Shown while no bill is due. */
export function MediumBanner() {
  return (
    <MultiplatformPressable hideRippleOverflow onPress={openHub} style={styles.banner}>
      <View style={styles.icon}>
        <Icon color={readableBlue} name="receipt" />
      </View>
      <Text style={styles.text}>{translate('bill_pay_hub_banner_title')}</Text>
      <Icon color={colors.surface} name="chevron-right" />
    </MultiplatformPressable>
  );
}

export const BANNER_HEIGHT = 80;

const styles = StyleSheet.create({
  banner: {
    height: BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    marginHorizontal: spacing.homeScreenPadding,
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: readableBlue,
  },
  icon: {
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: colors.surface,
  },
  text: {...textStyles.title, flex: 1, color: colors.surface},
});
