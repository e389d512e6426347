import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getWaitListReferralProgramInfo} from '../actions';
import {ContactListScreen} from '../contacts/ContactListScreen';
import {WaitlistRewardComponent} from './WaitlistRewardComponent';

const requests = [getWaitListReferralProgramInfo];

/** The contacts whom somebody on the waitlist can invite. */
export function WaitlistReferralScreen() {
  const programme = useSelector(({referral}: RootState) => referral.waitListProgramInfo);
  return (
    <ContactListScreen requests={requests}>
      {programme && (
        <WaitlistRewardComponent waitlistScreenDetails={programme.contactsScreenContainer} />
      )}
    </ContactListScreen>
  );
}
