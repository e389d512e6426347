import type {GestureResponderEvent, ViewProps} from 'react-native';
import type {Press} from './meantPresses';

/** A finger that moves further scrolls. */
const STILL_PX = 12;

/**
 * Tells of every press, also of one on what can't be pressed. Returns properties for the view around the
 * app.
 */
export function watchPresses(note: (press: Press) => void): ViewProps {
  let start = {pageX: 0, pageY: 0};
  return {
    onTouchStart({nativeEvent}: GestureResponderEvent) {
      start = nativeEvent;
    },
    onTouchEndCapture({nativeEvent: {timestamp: time, pageX: x, pageY: y}}: GestureResponderEvent) {
      if (Math.hypot(x - start.pageX, y - start.pageY) < STILL_PX) {
        note({time, x, y});
      }
    },
  };
}

/** When the person pressed, on the clock of `watchPresses`. A screen reader presses without touching. */
export const getPressTime = ({nativeEvent}: {nativeEvent: object}): number | undefined =>
  (nativeEvent as GestureResponderEvent['nativeEvent']).timestamp;
