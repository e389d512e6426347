import type {GestureResponderEvent, ViewProps} from 'react-native';
import {notePress} from './presses';

/** Notes every press. Returns properties for the view around the app. */
export const watchPresses = (): ViewProps => ({
  onTouchStart: ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => notePress(pageX, pageY),
});

/** On a phone a press on a button leaves the focus where it is. */
export const afterPress = (work: () => void) => work();
