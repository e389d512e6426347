import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {NothingYet} from '../components/NothingYet';
import {ProgrammeLoader} from '../components/ProgrammeLoader';
import {useLeaveToAccount} from '../useLeaveToAccount';
import {useReferralMessages} from '../useReferralMessages';
import {InvitationList} from './ReferralInvitationComponent';

/** The friends whom the user has invited. */
export function ReferralsInvitationsScreen() {
  useLeaveToAccount();
  return (
    <ProgrammeLoader>
      <Invitations />
    </ProgrammeLoader>
  );
}

function Invitations() {
  const container = useSelector(
    ({referral}: RootState) =>
      referral.programInfoV2?.referralsScreenDetails?.sentInvitationsContainer,
  );
  useReferralMessages();
  return container?.sentInvitations.length ? (
    <ScrollView contentContainerStyle={styles.content}>
      <RepaymentHeader title={container.containerHeader} />
      <InvitationList invitations={putRejectedLast(container.sentInvitations)} />
    </ScrollView>
  ) : (
    <NothingYet />
  );
}

const putRejectedLast = (invitations: SentInvitation[]) => [
  ...invitations.filter(({nextStep}) => nextStep !== 'REJECTED'),
  ...invitations.filter(({nextStep}) => nextStep === 'REJECTED'),
];

const styles = StyleSheet.create({
  content: {gap: spacing.spacingOneAndHalfx, padding: spacing.gutter},
});
