import {requireOptionalNativeModule} from 'expo';

interface ScreenPrivacy {
  blockScreenshots(isBlocked: boolean): Promise<void>;
}

const nativeModule = requireOptionalNativeModule<ScreenPrivacy>('ScreenPrivacy');

let callerCount = 0;

function changeCallerCount(change: number) {
  callerCount += change;
  nativeModule?.blockScreenshots(callerCount > 0).catch(() => {});
}

export function preventScreenshots() {
  changeCallerCount(1);
  return () => changeCallerCount(-1);
}
