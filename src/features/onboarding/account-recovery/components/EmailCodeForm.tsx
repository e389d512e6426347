import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {
  SimpleOnboardingScreen,
  type SimpleOnboardingScreenProps,
} from '../../components/SimpleOnboardingScreen';
import {updateEmailVerificationCodeAction} from '../actions';

type EmailCodeFormProps = Pick<
  SimpleOnboardingScreenProps,
  'children' | 'onSubmit' | 'onSubmitAnalyticEventName'
>;

/** A form for the code that was sent by e-mail. */
export function EmailCodeForm(form: EmailCodeFormProps) {
  const {description, displayVerificationCode, isValidCode} = useSelector(
    ({accountRecovery}: RootState) => accountRecovery,
  );
  const {errorMessages, isAwaitingNetworkRequest} = useSelector(
    ({onboarding}: RootState) => onboarding,
  );
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      {...form}
      autoComplete="one-time-code"
      autocapitalize="characters"
      cta={translate('ui_next')}
      error={isValidCode ? null : translate('email_code_incomplete')}
      errorMessage={errorMessages.AccountRecoveryEmail}
      example={translate('ui_email_verification_placeholder')}
      isLoading={isAwaitingNetworkRequest}
      isValid={isValidCode}
      label={description || translate('onboarding_otp_recovery_description')}
      placeholder={translate('onboarding_otp_hint')}
      updateValue={text => dispatch(updateEmailVerificationCodeAction(text))}
      value={displayVerificationCode ?? ''}
    />
  );
}
