import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {updatedFirstPin} from '../sign-up/actions';
import {NewPinEntry} from '../sign-up/components/NewPinEntry';

export function SignupPinEntry() {
  const firstPin = useSelector(({signup}: RootState) => signup.firstPin);
  // While the account is being created, the keypad is disabled, because the PIN can't change any more.
  const request = useScreenRequest('SignupPinEntry');
  return (
    <NewPinEntry
      {...request}
      analyticEventName="APP_SIGNUP_PIN_SUBMIT"
      description={translate('onboarding_set_pin_description')}
      pinCode={firstPin}
      updatePin={updatedFirstPin}
    />
  );
}
