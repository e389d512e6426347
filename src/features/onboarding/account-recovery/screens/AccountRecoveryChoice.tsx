import {useDispatch} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {LockIllustration} from '#/svg/illustrations/LockIllustration';
import {OnboardingScreen} from '../../components/OnboardingScreen';
import {updateSupportReasonAction} from '../actions';
import {supportType} from '../supportType';

/** Asks whether the user has lost their phone or their PIN. */
export function AccountRecoveryChoice() {
  const dispatch = useDispatch();

  const resetPhone = () => {
    dispatch(updateSupportReasonAction(supportType.NO_PHONE_CURP));
    dispatch(emitAnalyticEventAction({name: 'RECOVERY_PHONE_ROUTE_STARTED'}));
    navigate({routeName: 'PhoneRecoveryCurpEntry'});
  };

  const resetPin = () => {
    dispatch(updateSupportReasonAction(supportType.NO_PHONE_PIN));
    dispatch(emitAnalyticEventAction({name: 'RECOVERY_PIN_ROUTE_STARTED'}));
    navigate({routeName: 'PinRecoveryPhoneEntry'});
  };

  return (
    <OnboardingScreen
      isValid
      label={translate('account_recovery_choice')}
      onSecondPress={() =>
        sendWhatsAppMessageOrEmail(translate('account_recovery_support_generic'))
      }
      secondCta={translate('onboarding_account_recovery_support')}
      topIcon={LockIllustration}
    >
      <OutlinedButton onPress={resetPhone} text={translate('account_recovery_forgot_phone')} />
      <OutlinedButton onPress={resetPin} text={translate('account_recovery_forgot_pin')} />
    </OnboardingScreen>
  );
}
