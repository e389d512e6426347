import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {hideKeyboard} from '#/platform/hideKeyboard';
import {PhoneCodeForm} from '../../entry/PhoneCodeForm';
import {ResendCode} from '../../entry/ResendCode';
import {usePhoneOfCode} from '../../entry/usePhoneOfCode';
import {createVerificationCode, submitVerificationCode} from '../../phone-verification/actions';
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
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  const submit = () => {
    hideKeyboard();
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
      <ResendCode
        // If a later step fails, the right code has been used up and the field is empty.
        errorMessage={verificationCode ? null : errorMessage}
        isLoading={isLoading}
        onPress={() => dispatch(createVerificationCode(false))}
      />
    </PhoneCodeForm>
  );
}
