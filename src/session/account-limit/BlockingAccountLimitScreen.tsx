import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** Some can raise their limit by showing who they are, and the others with support alone. */
export function BlockingAccountLimitScreen() {
  const {canVerify, message} = useSelector(({accountLimit}: RootState) => accountLimit);
  const dispatch = useDispatch();
  const support = {
    text: translate('ui_support'),
    onPress: () => sendWhatsAppMessageOrEmail(),
  };
  const verification = {
    text: translate('kyc_verify_identity'),
    onPress: () => dispatch(accountLimitLaunchVerifyIdentity('FROM_BLOCKING_SCREEN')),
  };
  const wayOut = {text: translate('account_log_out'), onPress: () => dispatch(logout())};

  const [main, second] = canVerify ? [verification, support] : [support, wayOut];
  return (
    <FullScreenMessage
      icon={<LimitIllustration />}
      title={message}
      secondaryButtonText={main.text}
      onSecondaryButtonPress={main.onPress}
      buttonText={second.text}
      onButtonPress={second.onPress}
    />
  );
}
