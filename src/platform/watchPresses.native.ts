import type {ViewProps} from 'react-native';
import {recordPress} from './presses';

/** Returns properties for the view around the app, which record every press. */
export const watchPresses = (): ViewProps => ({
  onStartShouldSetResponderCapture() {
    recordPress();
    return false;
  },
});

/** Runs `work` at once, because on phones pressing a button doesn't move the focus. */
export const afterPress = (work: () => void) => work();
