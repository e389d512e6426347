import {IOSPinEntryIndicatorGroup} from './IOSPinEntryIndicatorGroup';
import {PinEntryFrame} from './PinEntryFrame';
import type {PinEntryProps} from './pinKeys';

export function IOSPinEntryGroup({children, ...pin}: PinEntryProps) {
  return (
    <PinEntryFrame {...pin}>
      <IOSPinEntryIndicatorGroup currentEntry={pin.pinCode} />
      {children}
    </PinEntryFrame>
  );
}
