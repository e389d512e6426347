import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '#/features/onboarding/entry/PhoneCodeForm';
import {confirmCodeForUpdatedPhone} from './actions';

/** Where users enter the code that was sent to their new phone number. */
export function PhoneUpdateVerificationScreen() {
  const {isPhoneNumberValid, phoneNumberDisplay} = useSelector(
    ({mobileVerification}: RootState) => mobileVerification,
  );
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.MobileVerificationEntry,
  );
  const dispatch = useDispatch();

  // A link can open this screen before a code was sent.
  useEffect(() => {
    if (!isPhoneNumberValid) {
      replaceScreen('PhoneEdit');
    }
  }, [isPhoneNumberValid]);

  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForUpdatedPhone())}
      phoneNumber={phoneNumberDisplay}
    />
  );
}
