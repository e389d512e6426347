import {useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {LockIllustration} from '#/svg/illustrations/LockIllustration';
import {OnboardingScreen} from '../../components/OnboardingScreen';

/** Refers the user to support, with an explanation from the back end. */
export function AccountRecoverySupport() {
  const description = useSelector(({accountRecovery}: RootState) => accountRecovery.description);
  return (
    <OnboardingScreen
      cta={translate('ui_support')}
      isValid
      label={description ?? ''}
      onSubmit={() => sendWhatsAppMessageOrEmail()}
      topIcon={LockIllustration}
    />
  );
}
