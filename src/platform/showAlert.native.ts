import {requireOptionalNativeModule} from 'expo';
import {Alert, AppState} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import type {AlertContent} from './showAlert';

interface Dialogs {
  close(): Promise<void>;
}

const queue: AlertContent[] = [];
let isShown = false;

export const isAlertOpen = () => queue.length > 0;

function showNextAlert() {
  const [first] = queue;
  // Wait if the user is in another app, because phones don't show an alert that opens then.
  if (!first || isShown || AppState.currentState === 'background') {
    return;
  }
  isShown = true;
  const {title, message, buttons = [{text: 'OK'}]} = first;
  const closingButtons = buttons.map(button => ({
    ...button,
    onPress() {
      if (queue[0] === first) {
        queue.shift();
        isShown = false;
        button.onPress?.();
        showNextAlert();
      }
    },
  }));
  Alert.alert(title, message, closingButtons, {cancelable: false});
}

AppState.addEventListener('change', () => {
  // Android can close an alert without reporting it, for example when it recreates the app's activity. So
  // show the alert again. If it is still open, the new one replaces it.
  if (devicePlatformIs('android')) {
    isShown = false;
  }
  showNextAlert();
});

/** Shows one alert at a time, because on Android a second one would replace the first. */
export function showAlert(content: AlertContent) {
  queue.push(content);
  showNextAlert();
}

export async function closeDialogs(): Promise<void> {
  const removed = queue.splice(0);
  // If another alert is added now, it has to wait until the open ones are closed.
  isShown = true;
  try {
    await requireOptionalNativeModule<Dialogs>('Dialogs')?.close();
  } finally {
    isShown = false;
    showNextAlert();
    for (const {buttons = []} of removed) {
      const [only] = buttons;
      const button = buttons.length > 1 ? buttons.find(({style}) => style === 'cancel') : only;
      button?.onPress?.();
    }
  }
}
