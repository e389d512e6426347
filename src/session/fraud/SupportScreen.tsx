import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';
import {LockIllustration} from '#/svg/illustrations/LockIllustration';

/** The back end has flagged the person: only support can help, or a logout. */
export function SupportScreen() {
  const message = useSelector(({fraud}: RootState) => fraud.message);
  const dispatch = useDispatch();
  return (
    <FullScreenMessage
      icon={<LockIllustration />}
      isGuarded
      title={message ?? ''}
      secondaryButtonText={translate('account_log_out')}
      onSecondaryButtonPress={() => dispatch(logout())}
      buttonText={translate('ui_support')}
      onButtonPress={() => sendWhatsAppMessageOrEmail()}
    />
  );
}
