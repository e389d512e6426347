import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {AccountRecoveryInterstitialScreen} from '../components/AccountRecoveryInterstitialScreen';
import {ContactSupportButton} from '../components/ContactSupportButton';

/** No account can be recovered by the CURP that was typed. */
export const AccountRecoveryWrongCurpErrorScreen = () => (
  <AccountRecoveryInterstitialScreen
    bodyTop={translate('account_recovery_unavailable')}
    icon={<ErrorIllustration height={128} width={160} />}
  >
    <ContactSupportButton />
  </AccountRecoveryInterstitialScreen>
);
