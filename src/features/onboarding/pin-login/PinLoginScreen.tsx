import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {login} from './actions';
import {LoginPinEntry} from './LoginPinEntry';

export function PinLoginScreen() {
  const {errorMessage} = useScreenRequest('PinLogin');
  const dispatch = useDispatch();

  const submit = (pin: string) => {
    dispatch(emitAnalyticEventAction({name: 'LOGIN'}));
    dispatch(login(pin));
  };

  const reportKeyboardError = (error: unknown) => {
    const message = error instanceof Error ? error.message : String(error);
    const params = {error: JSON.stringify(message)};
    dispatch(emitAnalyticEventAction({name: 'PIN_LOGIN_ERROR', params}));
  };

  return (
    <LoginPinEntry
      errorMessage={errorMessage}
      handleError={reportKeyboardError}
      onPinEntryComplete={submit}
    />
  );
}
