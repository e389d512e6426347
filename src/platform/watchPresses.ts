const PRESSING_KEYS = ['Enter', ' '];

// A key that is held down would press what opens next, too.
document.addEventListener(
  'keydown',
  event => {
    if (event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)) {
      event.preventDefault();
    }
  },
  true,
);

/**
 * Tells of every press, also of one on what can't be pressed, and when the person made it. Returns
 * properties for the view around the app.
 */
export function watchPresses(note: (time: number) => void): object {
  window.addEventListener('pointerup', ({timeStamp}) => note(timeStamp), true);
  window.addEventListener(
    'keydown',
    ({key, timeStamp}) => PRESSING_KEYS.includes(key) && note(timeStamp),
    true,
  );
  return {};
}

/** When the person pressed, on the clock of `watchPresses`. */
export const getPressTime = ({nativeEvent}: {nativeEvent: object}): number | undefined =>
  (nativeEvent as Event).timeStamp;
