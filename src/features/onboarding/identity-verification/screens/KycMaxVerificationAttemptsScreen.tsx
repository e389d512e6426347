import {useSelector} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {NothingToContinue} from '#/components/screens/laterStep';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';
import {hasNoAttemptLeft} from '../failedAttempts';

/** Shown after the last failed verification, when only support can help. Only deep links open this screen. */
export function KycMaxVerificationAttemptsScreen() {
  if (!useSelector(hasNoAttemptLeft)) {
    return <NothingToContinue />;
  }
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
