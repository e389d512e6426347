import {requireOptionalNativeModule} from 'expo';
import {Alert, AppState} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import type {AlertContent} from './showAlert';

interface Dialogs {
  close(): Promise<void>;
}

const waiting: AlertContent[] = [];
let isShown = false;

export const isAlertOpen = () => waiting.length > 0;

function showFirst() {
  const [first] = waiting;
  // A phone loses one that would open while the person is in another app.
  if (!first || isShown || AppState.currentState === 'background') {
    return;
  }
  isShown = true;
  const {title, message, buttons = [{text: 'OK'}]} = first;
  const answers = buttons.map(button => ({
    ...button,
    onPress() {
      if (waiting[0] === first) {
        waiting.shift();
        isShown = false;
        button.onPress?.();
        showFirst();
      }
    },
  }));
  Alert.alert(title, message, answers, {cancelable: false});
}

AppState.addEventListener('change', () => {
  // Android loses one that opens just as the person leaves, and the open one when it builds the
  // app's screen anew. It doesn't always say so; one that is still there is replaced.
  if (devicePlatformIs('android')) {
    isShown = false;
  }
  showFirst();
});

/** One after the other: on Android a second alert would replace the first before it is read. */
export function showAlert(content: AlertContent) {
  waiting.push(content);
  showFirst();
}

export async function closeDialogs(): Promise<void> {
  const closed = waiting.splice(0);
  // What is shown from now on waits until the others are gone.
  isShown = true;
  try {
    await requireOptionalNativeModule<Dialogs>('Dialogs')?.close();
  } finally {
    isShown = false;
    showFirst();
    for (const {buttons = []} of closed) {
      const [only] = buttons;
      const button = buttons.length > 1 ? buttons.find(({style}) => style === 'cancel') : only;
      button?.onPress?.();
    }
  }
}
