import type {Press} from './meantPresses';

/** Enter and the space bar, but for those who type. */
const isPress = ({key, target}: KeyboardEvent) =>
  (key === 'Enter' || key === ' ') && !(target as Element).matches('input, textarea');

/** A press that `Pressable` or the page tells of. A key's has no place. */
export function readPress(event: object): Press {
  const {type, detail, timeStamp: time, clientX: x, clientY: y} = event as MouseEvent;
  return type === 'pointerup' || detail > 0 ? {time, x, y} : {time};
}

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

let isPressing = false;
document.addEventListener('mousedown', () => (isPressing = true), true);
document.addEventListener('mouseup', () => (isPressing = false), true);

/**
 * Does the work once the press that is under way has hit what it was meant for. It takes the focus from a
 * field first, and what that moves would slip away from under the finger.
 */
export function afterPress(work: () => void) {
  if (isPressing) {
    document.addEventListener('mouseup', () => setTimeout(work), {once: true});
  } else {
    work();
  }
}

/**
 * Tells of every press, also of one on what can't be pressed. Returns properties for the view around the
 * app.
 */
export function watchPresses(note: (press: Press) => void): object {
  window.addEventListener('pointerup', event => note(readPress(event)), true);
  window.addEventListener('keydown', event => isPress(event) && note(readPress(event)), true);
  return {};
}
