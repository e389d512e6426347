import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {AccountNumberUpdate} from '../account-recovery/components/AccountNumberUpdate';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';
import {getSigningIn} from '../selectors';
import {updateEmailAddress} from '../sign-up/actions';

export function PhoneAndEmailEntry() {
  const {phoneForm, requestCode} = usePhoneEntry();
  const emailAddress = useSelector(({signup}: RootState) => signup.emailAddress);
  const isEmailAddressValid = useSelector(({signup}: RootState) => signup.isEmailAddressValid);
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      autoComplete="email"
      autocapitalize="none"
      cta={translate('ui_continue_upper')}
      error={isEmailAddressValid ? null : translate('invalid_email')}
      errorMessage={phoneForm.errorMessage}
      isLoading={phoneForm.isLoading}
      isValid={phoneForm.isValid && isEmailAddressValid}
      keyboardType="email-address"
      label={translate('ui_start_create_account_title')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_AND_EMAIL_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName={
        signingIn ? 'PHONE_ENTRY_NEXT_TAP' : 'APP_SIGNUP_PHONE_ENTRY_NEXT_TAP'
      }
      placeholder={translate('ui_email')}
      secondaryInput={{
        ...phoneForm,
        placeHolder: translate('onboarding_phone_entry_phone_number'),
      }}
      secondaryUpdateValue={phoneForm.updateValue}
      updateValue={text => dispatch(updateEmailAddress(text.trim()))}
      value={emailAddress}
    >
      <AccountNumberUpdate />
    </SimpleOnboardingScreen>
  );
}
