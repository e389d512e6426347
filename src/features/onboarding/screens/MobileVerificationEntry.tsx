import {useDispatch, useSelector} from 'react-redux';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {OnboardingCheck} from '../components/OnboardingCheck';
import {PhoneCodeForm} from '../entry/PhoneCodeForm';
import {usePhoneOfCode} from '../entry/usePhoneOfCode';
import {submitVerificationCode} from '../phone-verification/actions';
import {getSigningIn} from '../selectors';

export function MobileVerificationEntry() {
  const phoneNumber = usePhoneOfCode();
  const {errorMessage} = useScreenRequest('MobileVerificationEntry');
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  return (
    <PhoneCodeForm
      // The keyboard would cover the terms that the user accepts by continuing.
      autoFocus={false}
      cta={translate('ui_continue_upper')}
      errorMessage={errorMessage}
      onSubmit={() => dispatch(submitVerificationCode())}
      onSubmitAnalyticEventName={
        signingIn ? 'PIN_RECOVERY_MOBILE_CODE_SUBMITTED' : 'APP_SIGNUP_VERIFY_CODE'
      }
      phoneNumber={phoneNumber}
    >
      <OnboardingCheck />
    </PhoneCodeForm>
  );
}
