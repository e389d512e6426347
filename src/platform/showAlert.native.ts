import {Alert, AppState} from 'react-native';
import type {AlertContent} from './showAlert';

const waiting: AlertContent[] = [];
let isShown = false;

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
      waiting.shift();
      showNext();
      button.onPress?.();
    },
  }));
  // Nobody can dismiss it. Android does, without an answer, when it builds the app's screen anew.
  Alert.alert(title, message, answers, {cancelable: false, onDismiss: showNext});
}

function showNext() {
  isShown = false;
  showFirst();
}

AppState.addEventListener('change', showFirst);

/** One after the other: on Android a second alert would replace the first before it is read. */
export function showAlert(content: AlertContent) {
  waiting.push(content);
  showFirst();
}
