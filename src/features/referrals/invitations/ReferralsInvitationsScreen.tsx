import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';
import {OldNotice} from '#/components/messages/OldNotice';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {NothingYet} from '../components/NothingYet';
import {ProgrammeLoader} from '../components/ProgrammeLoader';
import {PROGRAMME} from '../programme';
import {getSentInvitations} from '../selectors';
import {useLeaveToAccount} from '../useLeaveToAccount';
import {useReferralMessages} from '../useReferralMessages';
import {InvitationList} from './ReferralInvitationComponent';

/** Whom the person has invited. */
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
  useReferralMessages();
  if (invitations.length === 0) {
    return <NothingYet title={translate('referral_invitations_none')} />;
  }
  const rejectedLast = [
    ...invitations.filter(({nextStep}) => nextStep !== 'REJECTED'),
    ...invitations.filter(({nextStep}) => nextStep === 'REJECTED'),
  ];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <OldNotice records={PROGRAMME} />
      <InvitationList invitations={rejectedLast} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacingOneAndHalfx, padding: spacing.gutter},
});
