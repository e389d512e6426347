import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {EmailSuggestion} from '../components/EmailSuggestion';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {TermsLine} from '../components/TermsLine';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';
import {getSigningIn} from '../selectors';
import {updateEmailAddress} from '../sign-up/actions';

export function PhoneAndEmailEntry() {
  const {phoneNumber, phoneError, changePhoneNumber, requestCode, ...form} = usePhoneEntry();
  const emailAddress = useSelector(({signup}: RootState) => signup.emailAddress);
  const isEmailAddressValid = useSelector(({signup}: RootState) => signup.isEmailAddressValid);
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();
  const changeEmailAddress = (text: string) => dispatch(updateEmailAddress(text.trim()));

  return (
    <SimpleOnboardingScreen
      autoComplete="email"
      autocapitalize="none"
      cta={translate('ui_continue_upper')}
      error={isEmailAddressValid ? null : translate('invalid_email')}
      errorMessage={form.errorMessage}
      isLoading={form.isLoading}
      isValid={form.isPhoneNumberValid && isEmailAddressValid}
      keyboardType="email-address"
      label={translate('ui_start_create_account_title')}
      maxLength={50}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_AND_EMAIL_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName={
        signingIn ? 'PHONE_ENTRY_NEXT_TAP' : 'APP_SIGNUP_PHONE_ENTRY_NEXT_TAP'
      }
      placeholder={translate('ui_email')}
      remedy={<EmailSuggestion emailAddress={emailAddress} onAccept={changeEmailAddress} />}
      secondaryInput={{
        value: phoneNumber,
        keyboardType: 'phone-pad',
        autoComplete: 'tel',
        placeHolder: translate('onboarding_phone_entry_phone_number'),
        error: phoneError,
      }}
      secondaryUpdateValue={changePhoneNumber}
      updateValue={changeEmailAddress}
      value={emailAddress}
    >
      <TermsLine />
    </SimpleOnboardingScreen>
  );
}
