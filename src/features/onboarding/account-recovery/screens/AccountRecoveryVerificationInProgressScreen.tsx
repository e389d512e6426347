import {translate} from '#/localisation/i18n';
import {IdentityIllustration} from '#/svg/illustrations/IdentityIllustration';
import {AccountRecoveryInterstitialScreen} from '../components/AccountRecoveryInterstitialScreen';

/**
 * The last screen of the recovery. It explains that the new credentials become valid once the user's identity
 * is verified.
 */
export const AccountRecoveryVerificationInProgressScreen = () => (
  <AccountRecoveryInterstitialScreen
    bodyTop={translate('account_recovery_verification_in_progress_body')}
    icon={<IdentityIllustration height={128} width={160} />}
    title={translate('account_recovery_verification_in_progress_title')}
  />
);
