import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {hideKeyboard} from '#/platform/hideKeyboard';
import {updateSupportReasonAction} from '../account-recovery/actions';
import {supportType} from '../account-recovery/supportType';
import {OnboardingCheck} from '../components/OnboardingCheck';
import {PhoneCodeForm} from '../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../entry/usePhoneOfCode';
import {submitVerificationCode} from '../phone-verification/actions';
import {getSigningIn} from '../selectors';

export function MobileVerificationEntry() {
  const phoneNumber = usePhoneOfCode();
  const verificationCode = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.verificationCode,
  );
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.MobileVerificationEntry,
  );
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  const submit = () => {
    hideKeyboard();
    dispatch(updateSupportReasonAction(supportType.NO_PIN_EMAIL));
    dispatch(submitVerificationCode());
  };

  // Requesting another code clears the field. So if it is empty, that request has failed.
  const hasCode = verificationCode !== '';
  return (
    <PhoneCodeForm
      cta={translate('ui_continue_upper')}
      errorMessage={hasCode ? errorMessage : null}
      onSubmit={submit}
      onSubmitAnalyticEventName={
        signingIn ? 'PIN_RECOVERY_MOBILE_CODE_SUBMITTED' : 'APP_SIGNUP_VERIFY_CODE'
      }
      phoneNumber={phoneNumber}
    >
      <OnboardingCheck errorMessage={hasCode ? null : errorMessage} isLoading={isLoading} />
    </PhoneCodeForm>
  );
}
