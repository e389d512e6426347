import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';

export function BlockingAccountLimitScreen() {
  const message = useSelector(({accountLimit}: RootState) => accountLimit.message);
  const dispatch = useDispatch();
  return (
    <FullScreenMessage
      icon={<LimitIllustration />}
      title={message}
      secondaryButtonText={translate('ui_support')}
      onSecondaryButtonPress={() => sendWhatsAppMessageOrEmail()}
      buttonText={translate('account_log_out')}
      onButtonPress={() => dispatch(logout())}
    />
  );
}
