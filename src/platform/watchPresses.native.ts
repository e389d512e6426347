import type {GestureResponderEvent, ViewProps} from 'react-native';
import {notePress, type Press} from './meantPresses';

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

/**
 * A press that `Pressable` tells of, unless it was a screen reader's, which doesn't touch. It is noted
 * at once: the view around the app hears of it only after it was carried out.
 */
export function readPress(event: object): Press | undefined {
  const {timestamp: time, pageX: x, pageY: y} = event as GestureResponderEvent['nativeEvent'];
  if (time === undefined) {
    return undefined;
  }
  const press = {time, x, y};
  notePress(press);
  return press;
}

/** On a phone a press on a button leaves the focus where it is. */
export const afterPress = (work: () => void) => work();
