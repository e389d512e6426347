import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {ReferralsV2ProgramInfo, SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';
import {TitledContainer} from '../components/TitledContainer';
import {InvitationList} from '../invitations/ReferralInvitationComponent';
import {getInvitedNumbers} from '../selectors';

const MAX_SHOWN = 2;

const choose = (invitations: SentInvitation[]) =>
  [
    ...invitations.filter(({phoneNumber}) => phoneNumber),
    ...invitations.filter(({phoneNumber}) => !phoneNumber),
  ].slice(0, MAX_SHOWN);

type SentInvitationsProps = {
  container: ReferralsV2ProgramInfo['referralsScreenDetails']['sentInvitationsContainer'];
};

/**
 * Some of the sent invitations, starting with those that can be reminded. They stay in their places
 * while the person is here, and so do the contacts below them, whoever is reminded or invited.
 */
export function SentInvitations({container}: SentInvitationsProps) {
  const invitations = container?.sentInvitations ?? [];
  const [shown, setShown] = useState(() => choose(invitations));
  useOnFocus(() => setShown(choose(invitations)));
  const invited = useSelector(getInvitedNumbers);
  if (!container || shown.length === 0) {
    return null;
  }
  // Who has been reminded has no number any more.
  const describe = (invitation: SentInvitation) =>
    invited.has(getFullDigits(invitation.phoneNumber))
      ? invitation
      : {...invitation, phoneNumber: ''};
  return (
    <TitledContainer cta={container.seeMoreCta} title={container.containerHeader}>
      <InvitationList invitations={shown.map(describe)} />
    </TitledContainer>
  );
}
