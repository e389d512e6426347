import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {SentInvitation} from '#/api/types/referrals';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {getFullDigits} from '../addressBook';
import {getInvitedNumbers} from '../selectors';

/**
 * The sent invitations as they are arranged when the person comes. They stay in their places while the
 * person is here, whoever is reminded or invited.
 */
export function useInvitationsInPlace(
  invitations: SentInvitation[],
  arrange: (invitations: SentInvitation[]) => SentInvitation[],
): SentInvitation[] {
  const [shown, setShown] = useState(() => arrange(invitations));
  useOnFocus(() => setShown(arrange(invitations)));
  const invited = useSelector(getInvitedNumbers);
  // Who has been reminded has no number any more.
  return shown.map(invitation =>
    invited.has(getFullDigits(invitation.phoneNumber))
      ? invitation
      : {...invitation, phoneNumber: ''},
  );
}
