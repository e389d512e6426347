import {ActivityIndicator} from 'react-native';
import {customColors} from '#/theme/theme';
import {IOSPinEntryIndicatorGroup} from './IOSPinEntryIndicatorGroup';
import {PinEntryFrame} from './PinEntryFrame';
import type {PinEntryProps} from './pinKeys';

export function IOSPinEntryGroup({children, ...pin}: PinEntryProps) {
  return (
    <PinEntryFrame {...pin}>
      {pin.isLoading ? (
        <ActivityIndicator color={customColors.tavuBlue} size="large" />
      ) : (
        <IOSPinEntryIndicatorGroup currentEntry={pin.pinCode} />
      )}
      {children}
    </PinEntryFrame>
  );
}
