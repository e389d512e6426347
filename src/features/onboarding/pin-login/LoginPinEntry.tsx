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

/** Asks for the PIN to sign in, with a button for users who have forgotten it. */
export function LoginPinEntry(pin: LoginPinEntryProps) {
  const pinCode = useSelector(({pinLogin}: RootState) => pinLogin.pinCode);
  const isLoading = useSelector(({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  // Clear the digits that the user typed on an earlier visit of this screen.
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
