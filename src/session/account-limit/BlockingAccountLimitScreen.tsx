import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {TextButton} from '#/components/buttons/TextButton';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {logout} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {LimitIllustration} from '#/svg/illustrations/LimitIllustration';
import {accountLimitLaunchVerifyIdentity} from './actions';

/**
 * Blocks the app after the account's limit was exceeded. Some signed-in users can raise the limit by
 * verifying their identity. All others have to contact support.
 */
export function BlockingAccountLimitScreen() {
  const {canVerify, message} = useSelector(({accountLimit}: RootState) => accountLimit);
  const isLoggedIn = useSelector(getIsLoggedIn);
  const dispatch = useDispatch();
  const verify = () => dispatch(accountLimitLaunchVerifyIdentity('FROM_BLOCKING_SCREEN'));
  return (
    <FullScreenMessage
      buttonText={translate('ui_support')}
      icon={<LimitIllustration />}
      onButtonPress={() => sendWhatsAppMessageOrEmail()}
      onSecondaryButtonPress={verify}
      secondaryButtonText={canVerify && isLoggedIn ? translate('kyc_verify_identity') : ''}
      title={message || translate('kyc_account_limit')}
    >
      <TextButton
        isGuarded
        onPress={() => dispatch(logout())}
        text={translate('account_log_out')}
      />
    </FullScreenMessage>
  );
}
