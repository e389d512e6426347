import {translate} from '#/localisation/i18n';
import {SimpleOnboardingScreen} from '../../components/SimpleOnboardingScreen';
import {usePhoneEntry} from '../../phone-verification/usePhoneEntry';
import {ContactSupportButton} from '../components/ContactSupportButton';

/** Asks users who have forgotten their PIN for the phone number of the account. */
export function PinRecoveryPhoneEntry() {
  const {phoneForm, requestCode} = usePhoneEntry();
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
