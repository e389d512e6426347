import {Spinner} from '#/components/messages/Spinner';
import {IOSPinEntryIndicatorGroup} from './IOSPinEntryIndicatorGroup';
import {PinEntryFrame} from './PinEntryFrame';
import type {PinEntryProps} from './pinKeys';

export function IOSPinEntryGroup({children, ...pin}: PinEntryProps) {
  return (
    <PinEntryFrame {...pin}>
      {pin.isLoading ? (
        <Spinner size="large" />
      ) : (
        <IOSPinEntryIndicatorGroup currentEntry={pin.pinCode} />
      )}
      {children}
    </PinEntryFrame>
  );
}
