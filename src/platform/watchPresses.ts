import type {Press} from './meantPresses';

/** Enter and the space bar, but for those who type. */
const isPress = ({key, target}: KeyboardEvent) =>
  (key === 'Enter' || key === ' ') && !(target as Element).matches('input, textarea');

// A key that is held down would press what opens next, too.
document.addEventListener(
  'keydown',
  event => {
    if (event.repeat && event.key === 'Enter' && !(event.target as Element).matches('textarea')) {
      event.preventDefault();
    }
  },
  true,
);

/**
 * Tells of every press, also of one on what can't be pressed. Returns properties for the view around the
 * app.
 */
export function watchPresses(note: (press: Press) => void): object {
  window.addEventListener(
    'pointerup',
    ({timeStamp, clientX, clientY}) => note({time: timeStamp, x: clientX, y: clientY}),
    true,
  );
  window.addEventListener(
    'keydown',
    event => isPress(event) && note({time: event.timeStamp}),
    true,
  );
  return {};
}

/** When the person pressed, on the clock of `watchPresses`. */
export const getPressTime = ({nativeEvent}: {nativeEvent: object}): number | undefined =>
  (nativeEvent as Event).timeStamp;
