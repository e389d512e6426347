import {requireOptionalNativeModule} from 'expo';
import {AppState} from 'react-native';
import {onReturn} from './onReturn';

interface ScreenPrivacy {
  blockScreenshots(isBlocked: boolean): Promise<void>;
}

const nativeModule = requireOptionalNativeModule<ScreenPrivacy>('ScreenPrivacy');

let callerCount = 0;

function changeCallerCount(change: number) {
  callerCount += change;
  nativeModule?.blockScreenshots(callerCount > 0).catch(() => {});
}

const allowScreenshots = () => changeCallerCount(-1);

export function preventScreenshots() {
  changeCallerCount(1);
  return () => {
    if (AppState.currentState === 'active') {
      allowScreenshots();
      return;
    }
    // While the app is in the background, React Native draws nothing. So the list of open apps would still show a
    // card number that the app has just hidden.
    const stopListening = onReturn(() => {
      stopListening();
      allowScreenshots();
    });
  };
}
