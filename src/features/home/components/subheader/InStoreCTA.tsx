import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {SubheaderCard} from '#/components/products/SubheaderCard';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

/** The card that starts a purchase in a shop that the app doesn't list. */
export function InStoreCTA({handleOpenOtherMerchant}: {handleOpenOtherMerchant: () => void}) {
  return (
    <MultiplatformPressable onPress={handleOpenOtherMerchant}>
      <SubheaderCard icon="store" panelColor={customColors.tavuLightBlue}>
        <View style={styles.texts}>
          <Text style={[textStyles.caption, styles.description]}>
            {translate('in_person_cta_description')}
          </Text>
          <Text style={textStyles.title}>{translate('in_person_cta_title')}</Text>
        </View>
        <Icon color={customColors.tavuGray} name="chevron-right" />
      </SubheaderCard>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  description: {color: readableColor(customColors.tertiaryText)},
});
