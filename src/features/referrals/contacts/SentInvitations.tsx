import type {ReferralsV2ProgramInfo} from '#/api/types/referrals';
import {TitledContainer} from '../components/TitledContainer';
import {ReferralInvitationComponent} from '../invitations/ReferralInvitationComponent';

const MAX_SHOWN = 2;

type SentInvitationsProps = {
  container: ReferralsV2ProgramInfo['referralsScreenDetails']['sentInvitationsContainer'];
};

/** Some of the sent invitations, starting with those that can be reminded. */
export function SentInvitations({container}: SentInvitationsProps) {
  const invitations = container?.sentInvitations ?? [];
  if (!container || invitations.length === 0) {
    return null;
  }
  const shown = [
    ...invitations.filter(({phoneNumber}) => phoneNumber),
    ...invitations.filter(({phoneNumber}) => !phoneNumber),
  ].slice(0, MAX_SHOWN);
  return (
    <TitledContainer cta={container.seeMoreCta} title={container.containerHeader}>
      {shown.map((invitation, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two friends may have the same name
        <ReferralInvitationComponent invitation={invitation} key={index} />
      ))}
    </TitledContainer>
  );
}
