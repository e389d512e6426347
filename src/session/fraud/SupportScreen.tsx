import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';

/** Shown to users whom the back end has flagged for fraud. They can only contact support or log out. */
export function SupportScreen() {
  const message = useSelector(({fraud}: RootState) => fraud.message);
  const dispatch = useDispatch();
  return (
    <FullScreenMessage
      isGuarded
      title={message ?? ''}
      secondaryButtonText={translate('account_log_out')}
      onSecondaryButtonPress={() => dispatch(logout())}
      buttonText={translate('ui_support')}
      onButtonPress={() => sendWhatsAppMessageOrEmail()}
    />
  );
}
