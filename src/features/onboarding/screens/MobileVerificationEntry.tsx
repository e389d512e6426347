import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updateSupportReasonAction} from '../account-recovery/actions';
import {supportType} from '../account-recovery/supportType';
import {OnboardingCheck} from '../components/OnboardingCheck';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {submitVerificationCode} from '../phone-verification/actions';
import {getSigningIn} from '../selectors';

export function MobileVerificationEntry() {
  const {isVerificationCodeValid, phoneNumberDisplay, verificationCode} = useSelector(
    ({mobileVerification}: RootState) => mobileVerification,
  );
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

  return (
    <SimpleOnboardingScreen
      cta={translate('ui_continue_upper')}
      errorMessage={errorMessage}
      hideInput
      isLoading={isLoading}
      isValid={isVerificationCodeValid}
      label={translate('onboarding_otp_details_whatsapp', {0: phoneNumberDisplay})}
      onSubmit={submit}
      onSubmitAnalyticEventName={
        signingIn ? 'PIN_RECOVERY_MOBILE_CODE_SUBMITTED' : 'APP_SIGNUP_VERIFY_CODE'
      }
      showScrollView
      value={verificationCode}
    >
      {submitForm => <OnboardingCheck onSubmitEditing={submitForm} />}
    </SimpleOnboardingScreen>
  );
}
