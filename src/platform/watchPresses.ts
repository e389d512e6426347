import {recordPress} from './presses';

// If the user holds down the Enter key, ignores all its events after the first. They would press the button
// that appears next.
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
 * Runs `work` as soon as no mouse button is pressed. Use it for changes of the layout when a field loses the
 * focus, such as showing an error. Otherwise, the button that the user is clicking could move away.
 */
export function afterPress(work: () => void) {
  if (isPressing) {
    document.addEventListener('mouseup', () => setTimeout(work), {once: true});
  } else {
    work();
  }
}

/** Records every press. On phones, the returned properties do that instead. */
export function watchPresses(): object {
  window.addEventListener(
    'pointerdown',
    ({clientX, clientY, timeStamp}) => recordPress(clientX, clientY, timeStamp),
    true,
  );
  window.addEventListener('keydown', () => recordPress(), true);
  return {};
}
