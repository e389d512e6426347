import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {createVerificationCode} from '#/features/onboarding/phone-verification/actions';
import {updatePhoneNumber, updatePinRecoveryStart} from './actions';

/** What the screens share that ask for the phone number to which a code is sent. */
export function usePhoneEntry() {
  const phoneNumber = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.phoneNumberDisplay,
  );
  const isPhoneNumberValid = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.isPhoneNumberValid,
  );
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.PhoneEntry,
  );
  const dispatch = useDispatch();

  return {
    phoneNumber,
    isPhoneNumberValid,
    isLoading,
    errorMessage,
    changePhoneNumber: (text: string) => dispatch(updatePhoneNumber(text)),
    requestCode() {
      // First: the code screen that opens depends on it.
      dispatch(updatePinRecoveryStart(false));
      dispatch(createVerificationCode(false));
    },
  };
}
