import {useDispatch} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {updateIsAccountRecoveryWithIDVAction, updateIsIDVPinRecoveryAction} from '../actions';

/** For users who can't read the e-mail: they verify their identity instead, and keep their phone number. */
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
