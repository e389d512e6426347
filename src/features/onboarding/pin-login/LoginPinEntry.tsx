import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen, type PinEntryScreenProps} from '#/components/pin/PinEntryScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {pinChanged, recoverLogin} from './actions';

type LoginPinEntryProps = Pick<
  PinEntryScreenProps,
  'errorMessage' | 'handleError' | 'onPinEntryComplete'
>;

/** Where somebody types their PIN to sign in, or says that they have forgotten it. */
export function LoginPinEntry(pin: LoginPinEntryProps) {
  const pinCode = useSelector(({pinLogin}: RootState) => pinLogin.pinCode);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  // Start over if the user went back while typing the PIN.
  useOnOpening(() => dispatch(pinChanged('')));

  return (
    <PinEntryScreen
      {...pin}
      description={translate('onboarding_enter_pin')}
      disabled={isLoading}
      forgotPress={() => dispatch(recoverLogin())}
      forgotVisible
      isLoading={isLoading}
      onChange={digits => dispatch(pinChanged(digits))}
      pinCode={pinCode}
    />
  );
}
