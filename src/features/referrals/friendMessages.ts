import {isRefusal} from '#/api/errors';
import {call, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import type {Kind} from '#/credit/under-way/undertake';
import {fetchProgramme} from './programme';
import {getHasReferrals, getInvitedNumbers} from './selectors';

/** What a reminder is known by. Without it, the message is an invitation. */
export const REMINDER = {is: 'reminder'};

/**
 * Messages that the back end writes to a friend. The programme lists whoever was invited, with a
 * number for as long as they weren't reminded.
 */
export const friendMessages: Kind = {
  name: 'friend',
  *find({subject: number, facts}) {
    try {
      yield* call(fetchProgramme);
    } catch (error) {
      // Not everybody who may invite takes part in it.
      if (isRefusal(error)) {
        return undefined;
      }
      throw error;
    }
    const isListed = (yield* select(getInvitedNumbers)).has(number);
    return (facts ? !isListed : isListed) || undefined;
  },
  open() {
    const hasList = getHasReferrals(storeReference.getState());
    navigate({routeName: hasList ? 'ReferralsSentInvitations' : 'WaitlistReferrals'});
  },
  openText: 'referral_invitation_screen_header',
};
