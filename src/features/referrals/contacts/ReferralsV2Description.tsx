import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ReferralLinkInfo} from '#/api/types/referrals';
import {NavigationIconButton} from '#/components/headers/NavigationIconButton';
import {InfoSheet} from '#/components/sheets/InfoSheet';
import {LinkText} from '#/components/text/LinkText';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {useFailure} from '#/core/useIsFetching';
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
 * description is in a sheet. While the link is loading, only the title is visible, so that the contacts below
 * don't move when the link arrives.
 */
export function ReferralsV2Description({screenDetails, referralLink}: ReferralsV2DescriptionProps) {
  const failure = useFailure('referralLink');
  const {title, desc} = screenDetails;
  return referralLink?.link || !(referralLink || failure) ? (
    <View style={styles.row}>
      <ScreenTitle style={styles.title}>{title}</ScreenTitle>
      {referralLink && <RewardsInfo {...referralLink.referralsInfo} />}
    </View>
  ) : (
    <ProgrammeDescription description={desc} title={title} />
  );
}

/** The button that opens the description of the rewards. */
function RewardsInfo({rewardsTitle, rewardsSubtitle}: ReferralLinkInfo['referralsInfo']) {
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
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
    </>
  );
}

const styles = StyleSheet.create({
  // Leaves space for the button even before it appears.
  row: {minHeight: 28, flexDirection: 'row', alignItems: 'center', paddingRight: 44},
  title: {flexShrink: 1},
  info: {marginVertical: -spacing.spacing1x, marginRight: -44},
});
