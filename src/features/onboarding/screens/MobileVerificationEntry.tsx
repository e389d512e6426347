import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updateSupportReasonAction} from '../account-recovery/actions';
import {supportType} from '../account-recovery/supportType';
import {OnboardingCheck} from '../components/OnboardingCheck';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {submitVerificationCode, updateVerificationCode} from '../phone-verification/actions';
import {getSigningIn} from '../selectors';

export function MobileVerificationEntry() {
  const {isCodeSentBySms, isVerificationCodeValid, phoneNumberDisplay, verificationCode} =
    useSelector(({mobileVerification}: RootState) => mobileVerification);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.MobileVerificationEntry,
  );
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  const submit = () => {
    Keyboard.dismiss();
    dispatch(updateSupportReasonAction(supportType.NO_PIN_EMAIL));
    dispatch(submitVerificationCode());
  };

  // Asking for another code empties the field: without a code, it is that request which failed.
  const hasCode = verificationCode !== '';
  return (
    <SimpleOnboardingScreen
      autoComplete="one-time-code"
      cta={translate('ui_continue_upper')}
      error={isVerificationCodeValid ? null : translate('code_incomplete')}
      errorMessage={hasCode ? errorMessage : null}
      isLoading={isLoading}
      isValid={isVerificationCodeValid}
      keyboardType="number-pad"
      label={translate(isCodeSentBySms ? 'code_sent_by_sms' : 'onboarding_otp_details_whatsapp', {
        0: phoneNumberDisplay,
      })}
      onSubmit={submit}
      onSubmitAnalyticEventName={
        signingIn ? 'PIN_RECOVERY_MOBILE_CODE_SUBMITTED' : 'APP_SIGNUP_VERIFY_CODE'
      }
      placeholder={translate('onboarding_otp_hint')}
      updateValue={text => dispatch(updateVerificationCode(text))}
      value={verificationCode}
    >
      <OnboardingCheck errorMessage={hasCode ? null : errorMessage} isLoading={isLoading} />
    </SimpleOnboardingScreen>
  );
}
