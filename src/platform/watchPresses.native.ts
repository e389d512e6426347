import type {ViewProps} from 'react-native';
import {isStrayTap, recordPress} from './presses';

/**
 * Returns properties for the view around the app, which record every press. If the press is a stray tap, the
 * view takes the touch from the pressed button, which then doesn't react.
 */
export const watchPresses = (): ViewProps => ({
  onStartShouldSetResponderCapture({nativeEvent: {pageX, pageY, timestamp}}) {
    recordPress(pageX, pageY, timestamp);
    return isStrayTap();
  },
});

/** Runs `work` at once, because on phones pressing a button doesn't move the focus. */
export const afterPress = (work: () => void) => work();
