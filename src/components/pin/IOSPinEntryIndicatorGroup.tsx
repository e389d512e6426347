import {IOSPinEntryIndicator} from './IOSPinEntryIndicator';
import {PinEntryIndicatorGroup} from './PinEntryIndicatorGroup';

export function IOSPinEntryIndicatorGroup({currentEntry}: {currentEntry: string}) {
  return <PinEntryIndicatorGroup currentEntry={currentEntry} Indicator={IOSPinEntryIndicator} />;
}
