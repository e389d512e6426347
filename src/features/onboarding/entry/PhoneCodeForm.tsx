import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {
  SimpleOnboardingScreen,
  type SimpleOnboardingScreenProps,
} from '../components/SimpleOnboardingScreen';
import {updateVerificationCode} from '../phone-verification/actions';

interface PhoneCodeFormProps
  extends Pick<
    SimpleOnboardingScreenProps,
    'autoFocus' | 'children' | 'cta' | 'errorMessage' | 'onSubmit' | 'onSubmitAnalyticEventName'
  > {
  /** The number that the code was sent to. */
  phoneNumber: string;
}

/** A form for the code that was sent to a phone. */
export function PhoneCodeForm({
  phoneNumber,
  cta = translate('ui_continue'),
  ...form
}: PhoneCodeFormProps) {
  const {isCodeSentBySms, isVerificationCodeValid, verificationCode} = useSelector(
    ({mobileVerification}: RootState) => mobileVerification,
  );
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      {...form}
      autoComplete="one-time-code"
      cta={cta}
      error={isVerificationCodeValid ? null : translate('code_incomplete')}
      isLoading={isLoading}
      isValid={isVerificationCodeValid}
      keyboardType="number-pad"
      label={translate(isCodeSentBySms ? 'code_sent_by_sms' : 'onboarding_otp_details_whatsapp', {
        0: phoneNumber,
      })}
      placeholder={translate('onboarding_otp_hint')}
      updateValue={text => dispatch(updateVerificationCode(text))}
      value={verificationCode}
    />
  );
}
