import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import type {PinEntryProps} from '#/components/pin/pinKeys';
import type {RootState} from '#/core/state';
import {useEmptyPinOnReturn} from '../../useEmptyPinOnReturn';
import type {updatedFirstPin} from '../actions';

interface NewPinEntryProps
  extends Pick<PinEntryProps, 'pinCode' | 'description' | 'errorMessage' | 'onPinEntryComplete'> {
  /** Keeps the digits typed so far. */
  updatePin: typeof updatedFirstPin;
}

/** Where users choose a new PIN in place of the forgotten one. */
export function NewPinEntry({updatePin, ...pin}: NewPinEntryProps) {
  const isLoading = useSelector(
    ({accountRecoveryPin}: RootState) => accountRecoveryPin.isAwaitingNetworkRequest,
  );
  const dispatch = useDispatch();
  useEmptyPinOnReturn(updatePin);

  return (
    <PinEntryScreen
      {...pin}
      disabled={isLoading}
      isLoading={isLoading}
      onChange={digits => dispatch(updatePin(digits))}
    />
  );
}
