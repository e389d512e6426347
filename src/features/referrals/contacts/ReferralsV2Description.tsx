import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ReferralLinkInfo} from '#/api/types/referrals';
import {NavigationIconButton} from '#/components/headers/NavigationIconButton';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {LinkText} from '#/components/text/LinkText';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import {ProgrammeDescription, REFERRAL_TERMS_PAGE} from './ProgrammeDescription';

type ReferralsV2DescriptionProps = {
  screenDetails: {title: string; desc: string};
  referralLink: ReferralLinkInfo | null;
};

/**
 * The title and the description of the referral programme. For users with their own referral link, the
 * description is in a sheet.
 */
export function ReferralsV2Description({screenDetails, referralLink}: ReferralsV2DescriptionProps) {
  const [isExplained, setIsExplained] = useState(false);
  const {title, desc} = screenDetails;
  if (!referralLink?.link) {
    return <ProgrammeDescription description={desc} title={title} />;
  }
  const {rewardsTitle, rewardsSubtitle} = referralLink.referralsInfo;
  return (
    <View style={styles.row}>
      <ScreenTitle style={styles.title}>{title}</ScreenTitle>
      <NavigationIconButton
        icon="info"
        iconColor={readableBlue}
        label={rewardsTitle}
        onPress={() => setIsExplained(true)}
        style={styles.info}
      />
      <InfoSheet
        description={
          <Text>
            {rewardsSubtitle}{' '}
            <LinkText address={REFERRAL_TERMS_PAGE}>
              {translate('referral_screen_terms_apply_v2')}
            </LinkText>
          </Text>
        }
        illustration={<GiftIllustration height={128} width={160} />}
        isVisible={isExplained}
        onClose={() => setIsExplained(false)}
        title={rewardsTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {flexShrink: 1},
  info: {marginVertical: -spacing.spacing1x},
});
