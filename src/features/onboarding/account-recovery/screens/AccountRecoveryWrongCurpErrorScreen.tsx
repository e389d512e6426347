import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';
import {AccountRecoveryInterstitialScreen} from '../components/AccountRecoveryInterstitialScreen';

/** Shown if no account can be recovered with the typed CURP. */
export const AccountRecoveryWrongCurpErrorScreen = () => (
  <AccountRecoveryInterstitialScreen
    bodyTop={translate('account_recovery_unavailable')}
    icon={<ErrorIllustration height={128} width={160} />}
  />
);
