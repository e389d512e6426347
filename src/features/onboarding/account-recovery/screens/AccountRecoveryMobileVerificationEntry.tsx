import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {submitVerificationCode} from '../../phone-verification/actions';

/** Confirms the phone number of users who have forgotten their PIN. */
export function AccountRecoveryMobileVerificationEntry() {
  const phoneNumber = usePhoneOfCode();
  const {MobileVerificationEntry, AccountRecoveryMobileVerificationEntry: recoveryError} =
    useSelector(({onboarding}: RootState) => onboarding.errorMessages);
  const dispatch = useDispatch();

  return (
    <PhoneCodeForm
      errorMessage={MobileVerificationEntry ?? recoveryError}
      onSubmit={() => dispatch(submitVerificationCode())}
      onSubmitAnalyticEventName="PIN_RECOVERY_MOBILE_CODE_SUBMITTED"
      phoneNumber={phoneNumber}
    />
  );
}
