import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '#/features/onboarding/components/PhoneCodeForm';
import {confirmCodeForUpdatedPhone} from './actions';

/** Where the code is typed that was sent to the new phone number. */
export function PhoneUpdateVerificationScreen() {
  const phoneNumber = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.phoneNumberDisplay,
  );
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.MobileVerificationEntry,
  );
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForUpdatedPhone())}
      phoneNumber={phoneNumber}
    />
  );
}
