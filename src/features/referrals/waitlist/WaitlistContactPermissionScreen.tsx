import {useDispatch, useSelector} from 'react-redux';
import {navigate, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getWaitlistContacts} from '../actions';
import {ContactAccess} from '../contacts/ContactAccess';

/** Asks a user on the waitlist for access to the contacts, with the back end's texts. */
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
