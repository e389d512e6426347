import {useDispatch} from 'react-redux';
import {PinEntryScreen, type PinEntryScreenProps} from '#/components/pin/PinEntryScreen';
import {useOnFocus} from '#/components/screens/useOnFocus';

export interface PinStepProps extends Omit<PinEntryScreenProps, 'disabled' | 'onChange'> {
  /** Keeps the digits typed so far. */
  updatePin: (pin: string) => {type: string};
}

/** Asks for a PIN. Going back clears it: with four digits already there, it could not be submitted. */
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
