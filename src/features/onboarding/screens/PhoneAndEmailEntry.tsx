import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {TermsLine} from '../components/TermsLine';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';
import {getSigningIn} from '../selectors';
import {updateEmailAddress} from '../sign-up/actions';

export function PhoneAndEmailEntry() {
  const {phoneNumber, isPhoneNumberValid, isLoading, errorMessage, changePhoneNumber, requestCode} =
    usePhoneEntry();
  const emailAddress = useSelector(({signup}: RootState) => signup.emailAddress);
  const isEmailAddressValid = useSelector(({signup}: RootState) => signup.isEmailAddressValid);
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      cta={translate('ui_continue_upper')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid={isPhoneNumberValid && isEmailAddressValid}
      keyboardType="email-address"
      label={translate('ui_start_create_account_title')}
      maxLength={50}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_AND_EMAIL_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName={
        signingIn ? 'PHONE_ENTRY_NEXT_TAP' : 'APP_SIGNUP_PHONE_ENTRY_NEXT_TAP'
      }
      placeholder={translate('ui_email')}
      secondaryInput={{
        value: phoneNumber,
        keyboardType: 'phone-pad',
        placeHolder: translate('onboarding_phone_entry_phone_number'),
      }}
      secondaryUpdateValue={changePhoneNumber}
      showScrollView
      updateValue={text => dispatch(updateEmailAddress(text))}
      value={emailAddress}
    >
      <TermsLine />
    </SimpleOnboardingScreen>
  );
}
