import {useState} from 'react';
import type {SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';

/**
 * Returns the latest version of an invitation. If the friend can't be reminded any more, it has no phone number, so
 * it is found by the friend's name. If several such friends have that name, only the phone number is updated.
 */
function findLatest(invitations: SentInvitation[], shown: SentInvitation) {
  const digits = getFullDigits(shown.phoneNumber);
  const namesakes = invitations.filter(({name}) => name === shown.name);
  const sameNumber = namesakes.find(
    ({phoneNumber}) => digits && getFullDigits(phoneNumber) === digits,
  );
  const reminded = namesakes.filter(({phoneNumber}) => !phoneNumber);
  if (!sameNumber && reminded.length > 1) {
    return {...shown, phoneNumber: ''};
  }
  const candidates = reminded.length > 0 ? reminded : namesakes;
  return sameNumber ?? (candidates.length === 1 ? candidates[0] : undefined);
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
