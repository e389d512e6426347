import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {SectionHeader} from '#/components/products/SectionHeader';
import type {RootState} from '#/core/state';
import {ReferralsEntryPointBanner} from '#/features/referrals/entry/ReferralsEntryPointBanner';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** The section that leads to the referral programme. */
export function ReferralSection() {
  const programme = useSelector(({referral}: RootState) => referral.programInfoV2);
  const appTheme = useSelector(({bootstrap}: RootState) => bootstrap.payload?.appTheme);
  return (
    <View>
      <SectionHeader title={translate('referrals.home_screen_entry_point.section_title')} />
      <ReferralsEntryPointBanner
        analyticEventName="REFERRAL_HOME_BANNER_ENTRY_POINT_CLICK"
        appTheme={appTheme}
        customStyles={styles.banner}
        referralProgramInfoV2={programme}
      />
      <CardSectionDivider />
    </View>
  );
}

const styles = StyleSheet.create({banner: {marginHorizontal: spacing.homeScreenPadding}});
