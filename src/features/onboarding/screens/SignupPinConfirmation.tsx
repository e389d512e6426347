import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updatedSecondPin} from '../sign-up/actions';
import {NewPinEntry} from '../sign-up/components/NewPinEntry';

export function SignupPinConfirmation() {
  const secondPin = useSelector(({signup}: RootState) => signup.secondPin);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.SignupPinConfirmation,
  );
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  return (
    <NewPinEntry
      analyticEventName="APP_SIGNUP_PIN_CONFIRMED"
      description={translate('onboarding_code_prompt_verify')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      pinCode={secondPin}
      updatePin={updatedSecondPin}
    />
  );
}
