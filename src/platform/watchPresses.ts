import {notePress} from './presses';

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

/** Notes every press. Returns properties for the view around the app. */
export function watchPresses(): object {
  window.addEventListener('pointerdown', ({clientX, clientY}) => notePress(clientX, clientY), true);
  window.addEventListener('keydown', () => notePress(), true);
  return {};
}
