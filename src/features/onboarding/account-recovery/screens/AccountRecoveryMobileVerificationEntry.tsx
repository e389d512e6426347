import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {ResendCode} from '../../entry/ResendCode';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {createVerificationCode, submitVerificationCode} from '../../phone-verification/actions';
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
      <ResendCode
        // If the field is empty, the code was accepted and the next step has failed. The user needs another
        // code.
        errorMessage={verificationCode ? null : errorMessage}
        onPress={() => dispatch(createVerificationCode(false))}
      />
    </PhoneCodeForm>
  );
}
