import {notePress, type Press} from './meantPresses';

/** The press that `Pressable` or the page tells of, unless it was a key's or a screen reader's. */
export function readPress(event: object): Press | undefined {
  const {detail: clicks, timeStamp: time} = event as MouseEvent;
  const [touch] = (event as TouchEvent).changedTouches ?? [];
  const {clientX: x, clientY: y} = touch ?? (event as MouseEvent);
  return touch || clicks > 0 ? {time, madeAt: time, x, y} : undefined;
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
 * Notes every press, also one on what can't be pressed. Returns properties for the view around the
 * app.
 */
export function watchPresses(): object {
  window.addEventListener(
    'pointerup',
    ({timeStamp: time, clientX: x, clientY: y}) => notePress({time, x, y}),
    true,
  );
  return {};
}
