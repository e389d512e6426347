import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {login} from './actions';
import {LoginPinEntry} from './LoginPinEntry';

export function PinLoginScreen() {
  const errorMessage = useSelector(({onboarding}: RootState) => onboarding.errorMessages.PinLogin);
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
