import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {confirmCodeForNewPhone} from '../actions';

export function AccountRecoveryNewPhoneVerification() {
  const phoneNumber = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.phoneNumberDisplay,
  );
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryNewPhoneVerification,
  );
  const dispatch = useDispatch();
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(confirmCodeForNewPhone())}
      phoneNumber={phoneNumber}
    />
  );
}
