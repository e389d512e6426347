import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {SelfieIllustration} from '#/svg/illustrations/SelfieIllustration';
import {AccountRecoveryInterstitialScreen} from '../components/AccountRecoveryInterstitialScreen';

/** Explains what the user needs to recover the account with an identity check. */
export const AccountRecoveryInterstitialContinueScreen = () => (
  <AccountRecoveryInterstitialScreen
    bodyBottom={translate('account_recovery_interstitial_bottom_body')}
    bodyTop={translate('account_recovery_interstitial_top_body')}
    icon={<SelfieIllustration height={128} width={160} />}
    onButtonPress={() => navigate({routeName: 'AccountRecoveryUpdateCredentialsScreen'})}
    title={translate('account_recovery_interstitial_title')}
  />
);
