import type {ReferralsV2ProgramInfo, SentInvitation} from '#/api/types/referrals';
import {TitledContainer} from '../components/TitledContainer';
import {InvitationList} from '../invitations/ReferralInvitationComponent';

const MAX_INVITATIONS = 2;

const selectInvitations = (invitations: SentInvitation[]) =>
  [
    ...invitations.filter(({phoneNumber}) => phoneNumber),
    ...invitations.filter(({phoneNumber}) => !phoneNumber),
  ].slice(0, MAX_INVITATIONS);

type SentInvitationsProps = {
  container: ReferralsV2ProgramInfo['referralsScreenDetails']['sentInvitationsContainer'];
};

/** Some of the sent invitations, starting with the friends who can be reminded. */
export function SentInvitations({container}: SentInvitationsProps) {
  const shown = selectInvitations(container?.sentInvitations ?? []);
  if (!container || shown.length === 0) {
    return null;
  }
  return (
    <TitledContainer cta={container.seeMoreCta} title={container.containerHeader}>
      <InvitationList invitations={shown} />
    </TitledContainer>
  );
}
