import {useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';

export function BlockingAccountLimitScreen() {
  const message = useSelector(({accountLimit}: RootState) => accountLimit.message);
  return (
    <FullScreenMessage
      icon={<LimitIllustration />}
      title={message}
      buttonText={translate('ui_support')}
      onButtonPress={() => sendWhatsAppMessageOrEmail()}
    />
  );
}
