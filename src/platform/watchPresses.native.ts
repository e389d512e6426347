import type {GestureResponderEvent, ViewProps} from 'react-native';
import {notePress, type Press} from './meantPresses';

/** A finger that moves further scrolls. */
const STILL_PX = 12;

/**
 * Notes every press, also one on what can't be pressed. Returns properties for the view around the
 * app.
 */
export function watchPresses(): ViewProps {
  let start = {pageX: 0, pageY: 0};
  return {
    onTouchStart({nativeEvent}: GestureResponderEvent) {
      start = nativeEvent;
    },
    onTouchEndCapture({nativeEvent: {timestamp: time, pageX: x, pageY: y}}: GestureResponderEvent) {
      if (Math.hypot(x - start.pageX, y - start.pageY) < STILL_PX) {
        notePress({time, x, y});
      }
    },
  };
}

/** The press that `Pressable` tells of, unless it was a key's or a screen reader's. */
export function readPress(event: object): Press | undefined {
  const {timestamp: time, pageX: x, pageY: y} = event as GestureResponderEvent['nativeEvent'];
  return time === undefined ? undefined : {time, x, y};
}

/** On a phone a press on a button leaves the focus where it is. */
export const afterPress = (work: () => void) => work();
