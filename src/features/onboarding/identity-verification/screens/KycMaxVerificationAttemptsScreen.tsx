import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';

/** After the last attempt only support can help. */
export function KycMaxVerificationAttemptsScreen() {
  return (
    <ActionComponent action={{type: 'WHATSAPP_SUPPORT'}}>
      {contactSupport => (
        <FullScreenMessage
          buttonText={translate('kyc_contact_support')}
          icon={<LimitIllustration />}
          onButtonPress={contactSupport}
          title={translate('kyc_max_verification_attempts_description')}
        />
      )}
    </ActionComponent>
  );
}
