import {Alert} from 'react-native';
import type {AlertContent} from './showAlert';

export function showAlert({title, message, buttons}: AlertContent) {
  Alert.alert(title, message, buttons, {cancelable: false});
}
