import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '#/features/onboarding/entry/PhoneCodeForm';
import {confirmCodeForUpdatedPhone} from './actions';

/** Where the code is typed that was sent to the new phone number. */
export function PhoneUpdateVerificationScreen() {
  const {isPhoneNumberValid, phoneNumberDisplay} = useSelector(
    ({mobileVerification}: RootState) => mobileVerification,
  );
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.MobileVerificationEntry,
  );
  const dispatch = useDispatch();

  // A link leads here before there is a number that a code could have been sent to.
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
