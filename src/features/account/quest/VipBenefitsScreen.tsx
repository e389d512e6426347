import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Grid} from '#/components/cards/Grid';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';
import {AccountPart} from '../components/AccountPart';
import {AccountScreenDivider} from '../components/AccountScreenDivider';
import {AccountScreenSectionTitleWithVipBadge} from '../components/AccountScreenSectionTitleWithVipBadge';
import {VipBenefitDisplayable} from '../components/VipBenefitDisplayable';
import {getAppTheme, getVip} from '../selectors';
import {VipBulletPoint} from './VipBulletPoint';

/** All benefits of a VIP member, and the conditions for staying one. */
export function VipBenefitsScreen() {
  const vip = useSelector(getVip);
  const appTheme = useSelector(getAppTheme);
  return (
    <AccountPart part={vip} record="statusDetails">
      {({benefits, maintenanceConditionsContainer}) => (
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Grid>
            {benefits.map(benefit => (
              <VipBenefitDisplayable benefit={benefit} key={benefit.type} theme={appTheme} />
            ))}
          </Grid>
          <AccountScreenDivider />
          {maintenanceConditionsContainer && (
            <View style={styles.conditions}>
              <AccountScreenSectionTitleWithVipBadge title={maintenanceConditionsContainer.title} />
              <Text style={textStyles.body}>{maintenanceConditionsContainer.subtitle}</Text>
              {maintenanceConditionsContainer.conditions.map(({title, description}) => (
                <VipBulletPoint benefit={{label: title, value: description}} key={title} />
              ))}
            </View>
          )}
        </ScrollView>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  content: {padding: spacing.gutter},
  conditions: {gap: spacing.spacing2x, marginTop: spacing.spacing2x},
});
