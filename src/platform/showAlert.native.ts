import {Alert} from 'react-native';
import type {AlertContent} from './showAlert';

const waiting: AlertContent[] = [];

function showFirst() {
  if (!waiting[0]) {
    return;
  }
  const {title, message, buttons = [{text: 'OK'}]} = waiting[0];
  const answers = buttons.map(button => ({
    ...button,
    onPress() {
      waiting.shift();
      showFirst();
      button.onPress?.();
    },
  }));
  Alert.alert(title, message, answers, {cancelable: false});
}

/** One after the other: on Android a second alert would replace the first before it is read. */
export function showAlert(content: AlertContent) {
  waiting.push(content);
  if (waiting.length === 1) {
    showFirst();
  }
}
