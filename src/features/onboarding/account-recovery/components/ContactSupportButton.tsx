import {useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {TextButton} from '#/components/buttons/TextButton';
import type {RootState} from '#/core/state';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {supportType} from '../supportType';

const MESSAGES: Record<supportType, TranslationKey> = {
  [supportType.GENERIC]: 'account_recovery_support_generic',
  [supportType.NO_PHONE_CURP]: 'account_phone_recovery_support_forgot_curp',
  [supportType.NO_PHONE_PIN]: 'account_phone_recovery_support_forgot_pin',
  [supportType.NO_PHONE_EMAIL]: 'account_phone_recovery_support_no_email',
  [supportType.NO_PIN_EMAIL]: 'account_pin_recovery_support_no_email',
};

/** A button that opens a message to support. The message already says what the user has lost. */
export function ContactSupportButton() {
  const reason = useSelector(({accountRecovery}: RootState) => accountRecovery.supportReason);
  return (
    <TextButton
      onPress={() => sendWhatsAppMessageOrEmail(translate(MESSAGES[reason]))}
      text={translate('onboarding_account_recovery_support')}
    />
  );
}
