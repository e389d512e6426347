import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {LoginPinEntry} from '../../pin-login/LoginPinEntry';
import {accountRecoveryLogin} from '../actions';

/** The account has the new phone number, and the PIN opens it. */
export function AccountRecoveryPinLogin() {
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryPinLogin,
  );
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'RECOVERY_PIN_ENTRY'}));
    dispatch(accountRecoveryLogin());
  };

  return <LoginPinEntry errorMessage={errorMessage} onPinEntryComplete={submit} />;
}
