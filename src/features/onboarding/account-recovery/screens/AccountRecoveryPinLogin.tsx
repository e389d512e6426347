import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {LoginPinEntry} from '../../pin-login/LoginPinEntry';
import {accountRecoveryLogin} from '../actions';

/** The last recovery step for users with a new phone number: they sign in with their PIN. */
export function AccountRecoveryPinLogin() {
  const {errorMessage} = useScreenRequest('AccountRecoveryPinLogin');
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'RECOVERY_PIN_ENTRY'}));
    dispatch(accountRecoveryLogin());
  };

  return <LoginPinEntry errorMessage={errorMessage} onPinEntryComplete={submit} />;
}
