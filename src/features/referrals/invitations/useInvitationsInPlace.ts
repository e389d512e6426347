import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';
import {getInvitedNumbers} from '../selectors';

/**
 * Returns the sent invitations, arranged as they were when the screen got the focus. Reminding or inviting
 * friends moves none of them, so that the user doesn't press the wrong one.
 */
export function useInvitationsInPlace(
  invitations: SentInvitation[],
  arrange: (invitations: SentInvitation[]) => SentInvitation[],
): SentInvitation[] {
  const [shown, setShown] = useState(() => arrange(invitations));
  useOnFocus(() => setShown(arrange(invitations)));
  const invited = useSelector(getInvitedNumbers);
  // A friend who was reminded has no number any more.
  return shown.map(invitation =>
    invited.has(getFullDigits(invitation.phoneNumber))
      ? invitation
      : {...invitation, phoneNumber: ''},
  );
}
