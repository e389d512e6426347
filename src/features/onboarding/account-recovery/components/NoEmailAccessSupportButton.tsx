import {useDispatch} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {updateIsAccountRecoveryWithIDVAction, updateIsIDVPinRecoveryAction} from '../actions';

/**
 * A button for users who can't read their e-mail. They verify their identity instead, and keep their phone
 * number.
 */
export function NoEmailAccessSupportButton() {
  const dispatch = useDispatch();

  const proveIdentity = () => {
    dispatch(updateIsAccountRecoveryWithIDVAction(true));
    dispatch(updateIsIDVPinRecoveryAction(true));
    navigate({routeName: 'AccountRecoveryContinueInterstitial'});
  };

  return (
    <TextButton onPress={proveIdentity} text={translate('account_recovery_no_email_access')} />
  );
}
