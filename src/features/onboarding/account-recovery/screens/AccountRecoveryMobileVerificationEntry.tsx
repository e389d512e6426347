import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FieldError} from '#/components/fields/FieldError';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {submitVerificationCode} from '../../phone-verification/actions';
import {updateSupportReasonAction} from '../actions';
import {supportType} from '../supportType';

/** Confirms the phone number of users who have forgotten their PIN. */
export function AccountRecoveryMobileVerificationEntry() {
  const phoneNumber = usePhoneOfCode();
  const verificationCode = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.verificationCode,
  );
  const {MobileVerificationEntry, AccountRecoveryMobileVerificationEntry: recoveryError} =
    useSelector(({onboarding}: RootState) => onboarding.errorMessages);
  const dispatch = useDispatch();

  const submit = () => {
    Keyboard.dismiss();
    dispatch(updateSupportReasonAction(supportType.NO_PIN_EMAIL));
    dispatch(submitVerificationCode());
  };

  const errorMessage = MobileVerificationEntry ?? recoveryError;
  return (
    <PhoneCodeForm
      errorMessage={errorMessage}
      onSubmit={submit}
      onSubmitAnalyticEventName="PIN_RECOVERY_MOBILE_CODE_SUBMITTED"
      phoneNumber={phoneNumber}
    >
      {/* If a later step fails, the right code has been used up and the field is empty. */}
      <FieldError text={verificationCode ? null : errorMessage} />
    </PhoneCodeForm>
  );
}
