import {useDispatch, useSelector} from 'react-redux';
import {FieldError} from '#/components/fields/FieldError';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {submitVerificationCode} from '../../phone-verification/actions';
import {getVerificationCode} from '../../phone-verification/selectors';

/** Confirms the phone number of users who have forgotten their PIN. */
export function AccountRecoveryMobileVerificationEntry() {
  const phoneNumber = usePhoneOfCode();
  const verificationCode = useSelector(getVerificationCode);
  const {MobileVerificationEntry, AccountRecoveryMobileVerificationEntry: recoveryError} =
    useSelector(({onboarding}: RootState) => onboarding.errorMessages);
  const dispatch = useDispatch();

  const errorMessage = MobileVerificationEntry ?? recoveryError;
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={() => dispatch(submitVerificationCode())}
      onSubmitAnalyticEventName="PIN_RECOVERY_MOBILE_CODE_SUBMITTED"
      phoneNumber={phoneNumber}
    >
      {/* An empty field shows no error, so show here why the step after an accepted code has failed. */}
      <FieldError text={verificationCode ? null : errorMessage} />
    </PhoneCodeForm>
  );
}
