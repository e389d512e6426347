import {useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {LockIllustration} from '#/svg/illustrations/LockIllustration';

/** Explains why the back end doesn't allow this user to sign up. */
export function SignupBlocked() {
  const reason = useSelector(({signup}: RootState) => signup.signupBlockedMessage);
  return (
    <FullScreenMessage
      buttonText={translate('ui_close')}
      icon={<LockIllustration height={128} width={160} />}
      onButtonPress={() => navigate({routeName: 'Start'})}
      onSecondaryButtonPress={() => sendWhatsAppMessageOrEmail()}
      secondaryButtonText={translate('ui_support')}
      title={reason ?? ''}
    />
  );
}
