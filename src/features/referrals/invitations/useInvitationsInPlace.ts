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
  // Once a friend has been reminded, the back end no longer sends their number.
  return shown.map(invitation =>
    invited.has(getFullDigits(invitation.phoneNumber))
      ? invitation
      : {...invitation, phoneNumber: ''},
  );
}
