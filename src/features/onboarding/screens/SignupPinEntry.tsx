import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updatedFirstPin} from '../sign-up/actions';
import {NewPinEntry} from '../sign-up/components/NewPinEntry';

export function SignupPinEntry() {
  const firstPin = useSelector(({signup}: RootState) => signup.firstPin);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.SignupPinEntry,
  );
  // Whoever comes back while the account is being made can't change its PIN any more.
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  return (
    <NewPinEntry
      analyticEventName="APP_SIGNUP_PIN_SUBMIT"
      description={translate('onboarding_set_pin_description')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      pinCode={firstPin}
      updatePin={updatedFirstPin}
    />
  );
}
