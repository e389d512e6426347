import {StyleSheet, View} from 'react-native';
import type {StatusDetails} from '#/api/types/account';
import {Grid} from '#/components/cards/Grid';
import {navigate} from '#/core/navigation';
import {type AppTheme, spacing} from '#/theme/theme';
import {AccountScreenSectionTitleWithVipBadge} from '../components/AccountScreenSectionTitleWithVipBadge';
import {VipBenefitDisplayable} from '../components/VipBenefitDisplayable';
import {SeeAllBenefitsContainer} from './SeeAllBenefitsContainer';
import {UserStatusDetailsBaseContainer} from './UserStatusDetailsBaseContainer';

type VipSectionProps = {
  vipDetails: NonNullable<StatusDetails['vip']>;
  appTheme: AppTheme;
  status?: string;
};

const BENEFITS_SHOWN = 2;

/** The first benefits of a VIP member, and a button that opens all of them. */
export function VipSection({vipDetails, appTheme, status}: VipSectionProps) {
  const {title, benefits, ctaLabel} = vipDetails;
  return (
    <UserStatusDetailsBaseContainer>
      <AccountScreenSectionTitleWithVipBadge title={title} />
      <View style={styles.benefits}>
        <Grid>
          {benefits.slice(0, BENEFITS_SHOWN).map(benefit => (
            <VipBenefitDisplayable benefit={benefit} key={benefit.type} theme={appTheme} />
          ))}
        </Grid>
      </View>
      <SeeAllBenefitsContainer
        label={ctaLabel}
        onPress={() => navigate({routeName: 'VipBenefits'})}
        status={status}
      />
    </UserStatusDetailsBaseContainer>
  );
}

const styles = StyleSheet.create({benefits: {marginTop: spacing.spacing2x}});
