import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ElevatedContainerWithCTA} from '#/components/cards/ElevatedContainerWithCTA';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, customColors} from '#/theme/theme';

type ReferralsBannerProps = {
  goToReferralsCta: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A banner that suggests inviting friends. */
export const ReferralsBanner = ({goToReferralsCta, containerStyle}: ReferralsBannerProps) => (
  <ElevatedContainerWithCTA
    containerStyle={[styles.card, containerStyle]}
    cta={goToReferralsCta}
    ctaBackgroundColor={colors.surface}
    ctaText={translate('referrals_banner_cta')}
    ctaTextStyle={styles.buttonText}
    subtext={translate('referrals_banner_description')}
    subtextStyle={styles.description}
    text={translate('referrals_banner_title')}
    textStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  card: {backgroundColor: customColors.tavuBlue},
  title: {fontWeight: 'bold', color: colors.surface},
  description: {...textStyles.body, color: colors.surface},
  buttonText: {color: readableBlue},
});
