import {useDispatch, useSelector} from 'react-redux';
import {navigate, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getWaitlistContacts} from '../actions';
import {ContactAccess} from '../contacts/ContactAccess';

/**
 * The page that requests access to the contacts of a user on the waitlist. The texts come from the back end.
 */
export function WaitlistContactPermissionScreen() {
  const texts = useSelector(
    ({referral}: RootState) => referral.waitListProgramInfo?.contactAccessScreenContainer,
  );
  const dispatch = useDispatch();
  return (
    <ContactAccess
      description={texts?.subtitle}
      onDecline={navigateBack}
      openList={() => navigate({routeName: 'WaitlistReferrals'})}
      readContacts={() => dispatch(getWaitlistContacts())}
      title={texts?.title}
    />
  );
}
