import type {ViewProps} from 'react-native';
import {recordPress} from './presses';

/**
 * Returns properties for the view around the app, which record every press. The function is called before the
 * pressed button's own functions, and leaves the touch to the button.
 */
export const watchPresses = (): ViewProps => ({
  onStartShouldSetResponderCapture({nativeEvent: {pageX, pageY, timestamp}}) {
    recordPress(pageX, pageY, timestamp);
    return false;
  },
});

/** Runs `work` at once, because on phones pressing a button doesn't move the focus. */
export const afterPress = (work: () => void) => work();
