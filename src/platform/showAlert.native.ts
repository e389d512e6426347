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

function showFirst() {
  const [first] = queue;
  // Phones drop an alert that opens while the user is in another app.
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
        showFirst();
      }
    },
  }));
  Alert.alert(title, message, closingButtons, {cancelable: false});
}

AppState.addEventListener('change', () => {
  // Android drops an alert that opens just as the user leaves the app, and the open alert when it
  // recreates the app's activity. It doesn't always report that, so show the alert again. If it is still
  // open, this replaces it.
  if (devicePlatformIs('android')) {
    isShown = false;
  }
  showFirst();
});

/** Shows one alert at a time, because on Android a second one would replace the first. */
export function showAlert(content: AlertContent) {
  queue.push(content);
  showFirst();
}

export async function closeDialogs(): Promise<void> {
  const removed = queue.splice(0);
  // Alerts that are added from now on have to wait until the open ones are closed.
  isShown = true;
  try {
    await requireOptionalNativeModule<Dialogs>('Dialogs')?.close();
  } finally {
    isShown = false;
    showFirst();
    for (const {buttons = []} of removed) {
      const [only] = buttons;
      const button = buttons.length > 1 ? buttons.find(({style}) => style === 'cancel') : only;
      button?.onPress?.();
    }
  }
}
