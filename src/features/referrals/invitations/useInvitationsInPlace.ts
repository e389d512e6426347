import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';
import {getInvitedNumbers} from '../selectors';

/**
 * Returns the sent invitations in the order that they had when the screen got the focus. New invitations and
 * reminders don't move them, so that the user doesn't press the wrong one.
 */
export function useInvitationsInPlace(
  invitations: SentInvitation[],
  arrange: (invitations: SentInvitation[]) => SentInvitation[],
): SentInvitation[] {
  const [shown, setShown] = useState(() => arrange(invitations));
  useOnFocus(() => setShown(arrange(invitations)));
  const invited = useSelector(getInvitedNumbers);
  // If the back end no longer sends a friend's phone number, the friend has been reminded.
  return shown.map(invitation =>
    invited.has(getFullDigits(invitation.phoneNumber))
      ? invitation
      : {...invitation, phoneNumber: ''},
  );
}
