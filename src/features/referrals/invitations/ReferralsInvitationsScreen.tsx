import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {StaleDataNotice} from '#/components/messages/StaleDataNotice';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {spacing} from '#/theme/theme';
import {NothingYet} from '../components/NothingYet';
import {ProgrammeLoader} from '../components/ProgrammeLoader';
import {PROGRAMME_RECORDS} from '../programme';
import {getInvitationsTitle, getSentInvitations} from '../selectors';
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
  const invitations = useSelector(getSentInvitations) ?? [];
  const title = useSelector(getInvitationsTitle);
  useReferralMessages();
  return invitations.length > 0 ? (
    <ScrollView contentContainerStyle={styles.content}>
      {title ? <RepaymentHeader title={title} /> : null}
      <InvitationList invitations={putRejectedLast(invitations)} />
      <StaleDataNotice records={PROGRAMME_RECORDS} />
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
