import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ReferralLinkInfo} from '#/api/types/referrals';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {NavigationIconButton} from '#/components/headers/NavigationIconButton';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {LinkText} from '#/components/text/LinkText';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import {ProgrammeDescription, REFERRAL_TERMS_PAGE} from './ProgrammeDescription';

type ReferralsV2DescriptionProps = {
  screenDetails: {title: string; desc: string};
  referralLink: ReferralLinkInfo | null;
};

/** For users with their own link, the rewards are explained in a sheet. */
export function ReferralsV2Description({screenDetails, referralLink}: ReferralsV2DescriptionProps) {
  const [isExplained, setIsExplained] = useState(false);
  const {title, desc} = screenDetails;
  if (!referralLink?.link) {
    return <ProgrammeDescription description={desc} title={title} />;
  }
  const {rewardsTitle, rewardsSubtitle} = referralLink.referralsInfo;
  const close = () => setIsExplained(false);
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
      <BottomSheet isVisible={isExplained} onCancel={close} title={rewardsTitle}>
        <GiftIllustration height={128} width={160} />
        <Text style={styles.explanation}>
          {rewardsSubtitle}{' '}
          <LinkText address={REFERRAL_TERMS_PAGE}>
            {translate('referral_screen_terms_apply_v2')}
          </LinkText>
        </Text>
        <ActionButtons onPress={close} text={translate('ui_close')} />
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {flexShrink: 1},
  info: {marginVertical: -spacing.spacing1x},
  explanation: {...textStyles.label, alignSelf: 'stretch', marginVertical: spacing.spacing2x},
});
