import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {VipBadgeWithText} from '#/components/badges/vipBadges';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';
import {AccountPart} from '../components/AccountPart';
import {getQuest} from '../selectors';
import {VipBulletPoint} from './VipBulletPoint';

/** The benefits that users get once they are VIP members. */
export function QuestVipBenefitsScreen() {
  const benefitsContainer = useSelector(getQuest)?.benefitsContainer;
  return (
    <AccountPart part={benefitsContainer} record="statusDetails">
      {({title, subtitle, benefits}) => (
        <ScrollView contentContainerStyle={styles.content}>
          <View>
            <View style={styles.title}>
              <ScreenTitle>{title}</ScreenTitle>
              <VipBadgeWithText />
            </View>
            <Text style={textStyles.body}>{subtitle}</Text>
          </View>
          {benefits.map(benefit => (
            <VipBulletPoint benefit={benefit} key={benefit.label} />
          ))}
        </ScrollView>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    marginBottom: spacing.spacing1x,
  },
});
