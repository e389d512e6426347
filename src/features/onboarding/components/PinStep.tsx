import {useDispatch} from 'react-redux';
import {PinEntryScreen, type PinEntryScreenProps} from '#/components/pin/PinEntryScreen';
import {useOnFocus} from '#/components/screens/useOnFocus';

export interface PinStepProps extends Omit<PinEntryScreenProps, 'disabled' | 'onChange'> {
  /** Creates the action that stores the typed digits. */
  updatePin: (pin: string) => {type: string};
}

/**
 * Asks for a PIN, and submits it with its last digit. When the user comes back, the PIN is cleared, because a
 * complete PIN couldn't be submitted again.
 */
export function PinStep({updatePin, ...pin}: PinStepProps) {
  const dispatch = useDispatch();
  useOnFocus(() => dispatch(updatePin('')));
  return (
    <PinEntryScreen
      {...pin}
      disabled={pin.isLoading}
      onChange={digits => dispatch(updatePin(digits))}
    />
  );
}
