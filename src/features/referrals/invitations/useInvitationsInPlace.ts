import {useState} from 'react';
import type {SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';

/**
 * Returns the latest version of an invitation. If the friend can't be reminded any more, it has no phone number, so
 * it is found by the friend's name, unless several friends have that name.
 */
function findLatest(invitations: SentInvitation[], {name, phoneNumber}: SentInvitation) {
  const digits = getFullDigits(phoneNumber);
  const namesakes = invitations.filter(invitation => invitation.name === name);
  return (
    namesakes.find(invitation => digits && getFullDigits(invitation.phoneNumber) === digits) ??
    (namesakes.length === 1 ? namesakes[0] : undefined)
  );
}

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
  return shown.map(invitation => findLatest(invitations, invitation) ?? invitation);
}
