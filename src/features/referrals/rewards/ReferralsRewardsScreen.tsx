import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {CashRewardInfo} from '#/api/types/referrals';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ActionComponent} from '#/components/serverActions';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {spacing} from '#/theme/theme';
import {NothingYet} from '../components/NothingYet';
import {ProgrammeLoader} from '../components/ProgrammeLoader';
import {TitledContainer} from '../components/TitledContainer';
import {InvitationList} from '../invitations/ReferralInvitationComponent';
import {getRewardsStackingInfo} from '../selectors';
import {FutureRewards} from './FutureRewards';

const MAX_COMPLETED = 2;

/** The rewards that the user has earned by inviting friends, and those still to earn. */
export const ReferralsRewardsScreen = () => (
  <ProgrammeLoader>
    <Rewards />
  </ProgrammeLoader>
);

function Rewards() {
  const {
    cashRewardInfo,
    rewards = [],
    sentInvitations = [],
  } = useSelector(getRewardsStackingInfo) ?? {};
  const completed = sentInvitations
    .filter(({nextStep}) => nextStep === 'COMPLETED')
    .slice(0, MAX_COMPLETED);
  if (!cashRewardInfo && rewards.length + completed.length === 0) {
    return <NothingYet />;
  }
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {cashRewardInfo && <CashReward reward={cashRewardInfo} />}
      {rewards.length > 0 && <FutureRewards rewards={rewards} />}
      {completed.length > 0 && (
        <TitledContainer title={translate('referrals_rewards_screen.referrals_completed')}>
          <InvitationList invitations={completed} showCta={false} />
        </TitledContainer>
      )}
    </ScrollView>
  );
}

function CashReward({reward: {amount, cardTitle, ctaLabel, rewardUuid}}: {reward: CashRewardInfo}) {
  return (
    <TitledContainer title={cardTitle}>
      <View style={styles.row}>
        <Text style={[textStyles.figure, styles.amount]}>{PriceFormatter.format(amount ?? 0)}</Text>
        <ActionComponent action={{type: 'GO_TO_CASH_REWARD_SCREEN', payload: rewardUuid}}>
          {onPress => (
            <FlatButtonSmall
              disabled={!rewardUuid}
              onPress={onPress}
              style={styles.button}
              text={ctaLabel}
            />
          )}
        </ActionComponent>
      </View>
      {!rewardUuid && <Text style={textStyles.body}>{translate('cash_rewards_screen.none')}</Text>}
    </TitledContainer>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.spacing1x},
  amount: {flexGrow: 1},
  button: {minWidth: 130},
});
