import {useDispatch} from 'react-redux';
import {MX_CODE} from '#/components/fields/Input';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {translate} from '#/localisation/i18n';
import {SimpleOnboardingScreen} from '../../components/SimpleOnboardingScreen';
import {updatePhoneNumber} from '../../phone-verification/actions';
import {usePhoneEntry} from '../../phone-verification/usePhoneEntry';
import {ContactSupportButton} from '../components/ContactSupportButton';

/** Asks users who have forgotten their PIN for the phone number of the account. */
export function PinRecoveryPhoneEntry() {
  const {phoneForm, requestCode} = usePhoneEntry();
  const dispatch = useDispatch();

  // Clear the number that the user wanted to sign up with.
  useOnOpening(() => dispatch(updatePhoneNumber(MX_CODE)));

  return (
    <SimpleOnboardingScreen
      {...phoneForm}
      label={translate('onboarding_recovery_pin_enter_phone')}
      onSubmit={() => requestCode({isPinRecovery: true})}
      onSubmitAnalyticEventName="PIN_RECOVERY_PHONE_SUBMITTED"
    >
      <ContactSupportButton />
    </SimpleOnboardingScreen>
  );
}
