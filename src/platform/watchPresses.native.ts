import type {GestureResponderEvent, ViewProps} from 'react-native';

/**
 * Tells of every press, also of one on what can't be pressed, and when the person made it. Returns
 * properties for the view around the app.
 */
export const watchPresses = (note: (time: number) => void): ViewProps => ({
  onTouchEndCapture: ({nativeEvent}: GestureResponderEvent) => note(nativeEvent.timestamp),
});

/** When the person pressed, on the clock of `watchPresses`. A screen reader presses without touching. */
export const getPressTime = ({nativeEvent}: {nativeEvent: object}): number | undefined =>
  (nativeEvent as GestureResponderEvent['nativeEvent']).timestamp;
