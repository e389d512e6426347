import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {AccountNumberUpdate} from '../account-recovery/components/AccountNumberUpdate';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';
import {getSigningIn} from '../selectors';
import {useEmailField} from '../sign-up/useEmailField';

export function PhoneAndEmailEntry() {
  const {phoneForm, requestCode} = usePhoneEntry();
  const emailField = useEmailField();
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      {...emailField}
      cta={translate('ui_continue_upper')}
      errorMessage={phoneForm.errorMessage}
      isLoading={phoneForm.isLoading}
      isValid={phoneForm.isValid && emailField.isValid}
      label={translate('ui_start_create_account_title')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_AND_EMAIL_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName={
        signingIn ? 'PHONE_ENTRY_NEXT_TAP' : 'APP_SIGNUP_PHONE_ENTRY_NEXT_TAP'
      }
      secondaryInput={{
        ...phoneForm,
        placeHolder: translate('onboarding_phone_entry_phone_number'),
      }}
      secondaryUpdateValue={phoneForm.updateValue}
    >
      <AccountNumberUpdate />
    </SimpleOnboardingScreen>
  );
}
