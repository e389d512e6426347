import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getWaitListReferralProgramInfo} from '../actions';
import {ContactListScreen} from '../contacts/ContactListScreen';
import {WaitlistRewardComponent} from './WaitlistRewardComponent';

/** The heights of the placeholders for the title, the description and the card. */
const PLACEHOLDER_HEIGHTS = [24, 40, 96];

export function WaitlistReferralScreen() {
  const programme = useSelector(({referral}: RootState) => referral.waitListProgramInfo);
  return (
    <ContactListScreen
      heights={PLACEHOLDER_HEIGHTS}
      record="waitlistProgramme"
      request={getWaitListReferralProgramInfo}
    >
      {isSearching =>
        programme &&
        !isSearching && (
          <WaitlistRewardComponent waitlistScreenDetails={programme.contactsScreenContainer} />
        )
      }
    </ContactListScreen>
  );
}
