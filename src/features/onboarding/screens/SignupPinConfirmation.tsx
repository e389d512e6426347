import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {updatedSecondPin} from '../sign-up/actions';
import {NewPinEntry} from '../sign-up/components/NewPinEntry';

export function SignupPinConfirmation() {
  const secondPin = useSelector(({signup}: RootState) => signup.secondPin);
  const request = useScreenRequest('SignupPinConfirmation');
  return (
    <NewPinEntry
      {...request}
      analyticEventName="APP_SIGNUP_PIN_CONFIRMED"
      description={translate('onboarding_code_prompt_verify')}
      pinCode={secondPin}
      updatePin={updatedSecondPin}
    />
  );
}
